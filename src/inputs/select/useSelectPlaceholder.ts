import { useIntl } from 'react-intl';
import { choiceMessages } from './choiceMessages';

type SelectPlaceholder = { placeholder?: string; creatable?: boolean; multi?: boolean };

/** Returns the given placeholder, or a default text that suits the select. Both are markdown. */
export function useSelectPlaceholder({ placeholder, creatable, multi }: SelectPlaceholder): string {
  const { formatMessage } = useIntl();
  const invitation = creatable
    ? choiceMessages[multi ? 'selectOrCreateMany' : 'selectOrCreate']
    : choiceMessages.select;
  return placeholder || formatMessage(invitation);
}

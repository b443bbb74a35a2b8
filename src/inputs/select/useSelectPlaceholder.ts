import { useIntl } from 'react-intl';
import { choiceMessages } from './choiceMessages';

type SelectPlaceholder = { placeholder?: string; creatable?: boolean; multi?: boolean };

/** The caller's placeholder, else an invitation that fits the select; both are markdown. */
export function useSelectPlaceholder({ placeholder, creatable, multi }: SelectPlaceholder): string {
  const { formatMessage } = useIntl();
  const invitation = creatable
    ? choiceMessages[multi ? 'selectOrCreateMany' : 'selectOrCreate']
    : choiceMessages.select;
  return placeholder || formatMessage(invitation);
}

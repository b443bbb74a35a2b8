/*
 * Offers a fixed list of languages and also accepts others that the user types. Translation
 * happens only in `formatOptionLabel`, so the options passed to `SelectInput` keep their stored
 * names.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { choiceMessages } from './choiceMessages';
import { languageList } from './languageList';
import { SelectInput } from './SelectInput';
import type { SelectOption } from './selectOption';

type Props = Omit<ComponentProps<typeof SelectInput>, 'options'>;

/** The form stores the English names of languages. The user sees them translated. */
export function LanguageInput(props: Props) {
  const { formatMessage, formatDisplayName, locale } = useIntl();
  const toName = ({ value, label = '' }: SelectOption) => {
    // Undefined for a language that the user typed, whose label is then shown as it is.
    const code = languageList.find((language) => language.code === value)?.code;
    const isTranslated = code && !locale.startsWith('en');
    // Falls back to the stored name if there is no translated one.
    return (isTranslated && formatDisplayName(code, { type: 'language' })) || label;
  };
  return (
    <SelectInput
      {...props}
      creatable
      options={languageList}
      formatOptionLabel={toName}
      placeholder={formatMessage(choiceMessages.selectOrCreateLanguage)}
    />
  );
}

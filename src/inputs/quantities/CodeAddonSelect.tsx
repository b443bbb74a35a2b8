import type { MessageDescriptor } from 'react-intl';
import { MessageOrText } from '@/ui';
import { FocusOutlineDropdownButton } from '../basics/FocusOutlineDropdownButton';
import { AddOn } from '../basics/InputGroup';
import { ScrollIntoViewOnFocus } from '../basics/ScrollIntoViewOnFocus';
import { choiceMessages } from '../select/choiceMessages';

type Props = {
  options: readonly { code: string; display: string | MessageDescriptor }[];
  value?: string | null;
  onChange: (code: string) => void;
  onBlur?: () => void;
  onFocus?: () => void;
  name?: string;
  disabled?: boolean;
  'aria-label'?: string;
};

/**
 * A select for a code, such as the unit of the number in the field before the select. If there is
 * only one option and it is chosen, plain text replaces the select.
 */
export function CodeAddonSelect({ options, value, onChange, onFocus, ...select }: Props) {
  const [only, ...others] = options;
  if (only && others.length === 0 && only.code === value) {
    return (
      <AddOn>
        <MessageOrText>{only.display}</MessageOrText>
      </AddOn>
    );
  }
  return (
    <ScrollIntoViewOnFocus onlyMobile>
      {(scrollIntoView) => (
        <FocusOutlineDropdownButton
          {...select}
          options={options.map(({ code, display }) => ({ value: code, label: display }))}
          placeholder={choiceMessages.select}
          value={value ?? ''}
          onChange={onChange}
          onClick={scrollIntoView}
          onFocus={(event) => {
            scrollIntoView(event);
            onFocus?.();
          }}
        />
      )}
    </ScrollIntoViewOnFocus>
  );
}

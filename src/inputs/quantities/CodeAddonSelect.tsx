import type { MessageDescriptor } from 'react-intl';
import { MessageOrText } from '@/ui';
import { FocusOutlineDropdownButton } from '../basics/FocusOutlineDropdownButton';
import { AddOn } from '../basics/InputGroup';
import { choiceMessages } from '../select/choiceMessages';

type Props = {
  options: readonly { code: string; display: string | MessageDescriptor }[];
  value?: string | null;
  onChange: (code: string) => void;
  onBlur?: () => void;
  disabled?: boolean;
  'aria-label'?: string;
};

/** Chooses the code that belongs to the field before it. A single one that is chosen stands as text. */
export function CodeAddonSelect({ options, value, onChange, ...select }: Props) {
  const [only, ...others] = options;
  if (only && others.length === 0 && only.code === value) {
    return (
      <AddOn>
        <MessageOrText>{only.display}</MessageOrText>
      </AddOn>
    );
  }
  return (
    <FocusOutlineDropdownButton
      {...select}
      options={options.map(({ code, display }) => ({ value: code, label: display }))}
      placeholder={choiceMessages.select}
      value={value ?? ''}
      onChange={onChange}
    />
  );
}

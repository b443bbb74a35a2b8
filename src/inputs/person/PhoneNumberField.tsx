/*
 * Puts `PhoneNumberInput` in a frame with the look of a native field. The frame, not the input,
 * shows the focus outline and the disabled background, using `:has()` to follow the state of the
 * input inside it.
 */
import { styled } from '@mui/material/styles';
import { PhoneNumberInput } from '@/ui';
import { type FieldAttributes, fieldAttributes } from '../basics/fieldAttributes';
import { nativeFieldLook } from '../basics/nativeFields';

const Frame = styled('div')(nativeFieldLook, ({ theme }) => ({
  display: 'flex',
  paddingBlock: 0,
  paddingInlineEnd: 2,
  '&:has(input:focus)': { zIndex: 1, outline: `2px solid ${theme['button-boolean-focus']}` },
  '&:has(input:disabled)': { backgroundColor: theme['dropdown-disabled-background-colour'] },
}));

type Props = FieldAttributes & {
  value?: string | null;
  /**
   * Receives the number itself, not a DOM event.
   */
  onChange: (number: string | undefined) => void;
};

/** Styles `PhoneNumberInput` like the other form fields. */
export function PhoneNumberField({ value, onChange, ...field }: Props) {
  return (
    <Frame>
      <PhoneNumberInput {...fieldAttributes(field)} value={value} onChange={onChange} />
    </Frame>
  );
}

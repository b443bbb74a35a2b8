import { basicRows } from './basics/basicRows';
import type { FormInputProps } from './inputProps';
import { type LabelLayout, LabelledFrame } from './questions/LabelledFrame';
import { RowInput } from './RowInput';

const validators = { required: (text: unknown) => typeof text === 'string' && text.trim() !== '' };

type Props = Omit<FormInputProps, 'type' | 'validators' | 'required'> &
  Pick<LabelLayout, 'text' | 'subText'> & { labelId: string };

/**
 * A text area that must be filled in, for a screen that should not load the code of all other
 * inputs.
 */
export function RequiredTextArea({ text, subText, ...input }: Props) {
  return (
    <LabelledFrame text={text} subText={subText} labelId={input.labelId} mark="required" vertical>
      <RowInput {...input} type="text" row={basicRows.text} validators={validators} required />
    </LabelledFrame>
  );
}

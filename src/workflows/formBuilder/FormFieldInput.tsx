/*
 * Chooses the input for a question by its type and hands the field's path and label id on to it.
 * Choices from a list go through `Control`, which binds a plain component to the form; the rest go
 * to `FormInput`.
 */
import { Control, type FieldPath } from '@/core/forms';
import { FormInput } from '@/inputs';
import { FormFieldType } from '@/ui';
import type { FormControl } from './formQuestion';
import { PlainRadioGroup } from './PlainRadioGroup';
import { PlainSelect } from './PlainSelect';

type Props = {
  model: FieldPath;
  /** Id of the element with the question's text. */
  labelId: string;
  componentProps: FormControl;
};

/** Renders the kind of input that `componentProps.inputType` names. */
export function FormFieldInput({ componentProps, ...field }: Props) {
  const { inputType, options = [], placeholder, maxLength } = componentProps;
  switch (inputType) {
    case FormFieldType.radio:
      return <Control component={PlainRadioGroup} options={options} {...field} />;
    // Both kinds share one component and differ in `isSearchable` alone.
    case FormFieldType.select:
    case FormFieldType.searchSelect:
      return (
        <Control
          component={PlainSelect}
          options={options}
          placeholder={placeholder}
          isSearchable={inputType === FormFieldType.searchSelect}
          {...field}
        />
      );
    case FormFieldType.text:
      return <FormInput type="string" maxLength={maxLength} {...field} />;
    // A type not named above reaches `FormInput` as it stands, without the options, placeholder or
    // length limit.
    default:
      return <FormInput type={inputType} {...field} />;
  }
}

/*
 * Draws one question with its label, help text, error and input. `useFieldCheck` registers the
 * validations and yields the error, while `FieldMark` and the input get the same path, so
 * `goToField` lands on the input that failed.
 */
import { FormFieldType, LabelledField } from '@/ui';
import { FieldMark } from './FieldMark';
import { FormFieldInput } from './FormFieldInput';
import { requiredMarkerMessage } from './formBuilderMessages';
import type { FormQuestion } from './formQuestion';
import { hasRequiredValidation } from './formValidations';
import { useFieldCheck } from './useFieldCheck';

/**
 * Used when a question has no `componentProps`, so a name and a label are enough for a text field.
 */
const plainText = { inputType: FormFieldType.text };

export function FormQuestionField(question: FormQuestion) {
  const { name, label, helpText, layoutProps, validations } = question;
  const model = `.${name}`;
  const error = useFieldCheck(question);
  return (
    <LabelledField
      label={label}
      helpText={helpText}
      layoutProps={layoutProps}
      requiredText={hasRequiredValidation(validations) && requiredMarkerMessage}
      errorText={error}
    >
      {({ ariaLabelledby }) => (
        <FieldMark model={model}>
          <FormFieldInput
            model={model}
            labelId={ariaLabelledby}
            componentProps={question.componentProps ?? plainText}
          />
        </FieldMark>
      )}
    </LabelledField>
  );
}

import { type ReactNode, useState } from 'react';
import { type FieldPath, Form, LocalForm } from '@/core/forms';
import { goToField } from './FieldMark';
import { FormBuilderContext, type FormBuilderData } from './formBuilderContext';
import type { FormValues } from './formQuestion';

type Props = {
  /** Called with the values when all fields are valid. */
  onSubmit: (values: FormValues) => void;
  /** Called on submit. Returns further invalid fields, such as those that are not mounted. */
  findInvalid?: () => FieldPath[];
  data?: FormBuilderData;
  initialValues?: FormValues;
  /** Path of the form in the store. Without it, the form keeps its values in the component. */
  model?: FieldPath;
  children: ReactNode;
};

/** The form element and context for `FormQuestions`, which renders an array of `FormQuestion`. */
export function FormBuilderProvider(props: Props) {
  const { onSubmit, findInvalid, data, initialValues, model, children } = props;
  const [refused, setRefused] = useState<readonly FieldPath[]>([]);

  const refuse = (failing: FieldPath[]) => {
    setRefused(failing);
    goToField(failing);
  };
  const form = {
    onSubmit: (values: unknown) => {
      const failing = findInvalid?.() ?? [];
      if (failing.length > 0) refuse(failing);
      else onSubmit(values as FormValues);
    },
    onSubmitFailed: (failing: FieldPath[]) => refuse([...failing, ...(findInvalid?.() ?? [])]),
    children: <FormBuilderContext value={{ data, refused }}>{children}</FormBuilderContext>,
  };
  return model ? (
    <Form model={model} {...form} />
  ) : (
    <LocalForm name="form" initialValue={initialValues} {...form} />
  );
}

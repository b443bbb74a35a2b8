import { type ReactNode, useState } from 'react';
import { type FieldPath, Form, LocalForm } from '@/core/forms';
import { goToField } from './FieldMark';
import { FormBuilderContext, type FormBuilderData } from './formBuilderContext';
import type { FormValues } from './formQuestion';

type Props = {
  /** Gets the values once every check has passed. */
  onSubmit: (values: FormValues) => void;
  /** Asked at submit for more invalid fields, such as those that are not mounted. */
  findInvalid?: () => FieldPath[];
  data?: FormBuilderData;
  initialValues?: FormValues;
  /** Where the store holds the values. Without it the form keeps them itself. */
  model?: FieldPath;
  children: ReactNode;
};

/** A form that is described by question records; `FormQuestions` draws them. */
export function FormBuilderProvider(props: Props) {
  const { onSubmit, findInvalid, data, initialValues, model, children } = props;
  const [wasRefused, setWasRefused] = useState(false);

  const refuse = (failing: FieldPath[]) => {
    setWasRefused(true);
    goToField(failing);
  };
  const form = {
    onSubmit: (values: unknown) => {
      const failing = findInvalid?.() ?? [];
      if (failing.length > 0) refuse(failing);
      else onSubmit(values as FormValues);
    },
    onSubmitFailed: (failing: FieldPath[]) => refuse([...failing, ...(findInvalid?.() ?? [])]),
    children: <FormBuilderContext value={{ data, wasRefused }}>{children}</FormBuilderContext>,
  };
  return model ? (
    <Form model={model} {...form} />
  ) : (
    <LocalForm name="form" initialValue={initialValues} {...form} />
  );
}

/*
 * Connects a question's validations to the form's store and reads the resulting error back. The
 * store runs the checks, and the message appears only once the field is touched.
 */
import { useEffect } from 'react';
import { useFieldErrors, useFormScope, useResolvedModel } from '@/core/forms';
import { formValidationMessages } from './formBuilderMessages';
import type { FormQuestion, FormValues } from './formQuestion';
import { buildFieldValidator, type FormValidationType } from './formValidations';
import { useIsTouched } from './useIsTouched';

/**
 * Registers the question's validations, so that the form cannot be submitted while one fails.
 * Returns the error message to show.
 */
export function useFieldCheck({ name, validations }: FormQuestion) {
  const { store } = useFormScope();
  const model = `.${name}`;
  const path = useResolvedModel(model);
  const isTouched = useIsTouched(model);

  // The effect's cleanup is what `addValidators` returns. A `validations` array built anew on each
  // render would register the checks again each time.
  useEffect(() => {
    const findFailing = buildFieldValidator(name, validations);
    const failing = (value: unknown) =>
      findFailing(value, store.valueAt(store.model) as FormValues);
    // A check fails only if its type is the first failing one. With required before phone, an
    // empty value fails as "required" alone.
    const checks = validations?.map(({ type }) => [
      type,
      (value: unknown) => failing(value) !== type,
    ]);
    return store.addValidators(path, Object.fromEntries(checks ?? []));
  }, [store, path, name, validations]);

  const [failing] = useFieldErrors(model, { withInner: false }) as FormValidationType[];
  return isTouched && failing ? formValidationMessages[failing] : undefined;
}

import { useEffect } from 'react';
import { formActions, joinPath, useFormScope, useResolvedModel } from '@/core/forms';
import type { InputProps } from '../inputProps';

/**
 * Writes the given defaults into the fields of a composite answer, unless the input is disabled.
 * The form stays pristine. Pass a falsy value for a field that needs no default.
 */
export function useDefaults(
  { model, disabled }: Pick<InputProps, 'model' | 'disabled'>,
  defaults: Readonly<Record<string, unknown>>,
): void {
  const { store } = useFormScope();
  const resolvedModel = useResolvedModel(model);
  useEffect(() => {
    if (disabled) return;
    for (const [field, value] of Object.entries(defaults)) {
      const path = joinPath(resolvedModel, field);
      if (value && value !== store.valueAt(path)) {
        store.dispatch(formActions.change(path, value, { silent: true }));
      }
    }
  });
}

import { createContext, useContext } from 'react';
import { type FieldPath, resolvePath } from './fieldPath';
import type { FormStore } from './formStore';

/** The innermost enclosing form, and the path to which relative paths are added. */
type FormScope = {
  store: FormStore;
  base: FieldPath;
  /** Flushes debounced changes, validates, and calls `onSubmit` or `onSubmitFailed`. */
  submit: () => void;
};

export const FormScopeContext = createContext<FormScope | null>(null);

export function useFormScope(): FormScope {
  const scope = useContext(FormScopeContext);
  if (!scope) throw new Error('A field stands outside any form');
  return scope;
}

/** Resolves a relative path against the enclosing form and fieldsets. */
export function useResolvedModel(model: FieldPath): FieldPath {
  return resolvePath(useFormScope().base, model);
}

import { createContext, useContext } from 'react';
import { type FieldPath, resolvePath } from './fieldPath';
import type { FormStore } from './formStore';

/** The nearest form, and the path that relative paths continue. */
export type FormScope = {
  store: FormStore;
  base: FieldPath;
  /** Writes what is pending, checks, and hands over the value or the failing fields. */
  submit: () => void;
};

export const FormScopeContext = createContext<FormScope | null>(null);

export function useFormScope(): FormScope {
  const scope = useContext(FormScopeContext);
  if (!scope) throw new Error('A field stands outside any form');
  return scope;
}

/** The absolute path of a field that its caller names relative to form and fieldsets. */
export function useResolvedModel(model: FieldPath): FieldPath {
  return resolvePath(useFormScope().base, model);
}

/** For buttons of a form inside a form, which the browser does not submit by itself. */
export function useSubmit(): () => void {
  return useFormScope().submit;
}

import type { FieldPath } from '@/core/forms';
import type { RootState } from '@/core/store';

type Select<Result> = (root: RootState) => Result;

/** Creates one selector for each form, so that all components share its cached result. */
export function perForm<Result>(create: (form: FieldPath) => Select<Result>) {
  const selectors = new Map<FieldPath, Select<Result>>();
  return (form: FieldPath): Select<Result> => {
    const select = selectors.get(form) ?? create(form);
    selectors.set(form, select);
    return select;
  };
}

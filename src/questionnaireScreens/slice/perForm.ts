import type { FieldPath } from '@/core/forms';
import type { RootState } from '@/core/store';

type Select<Result> = (root: RootState) => Result;

/** One selector for each form, so that all who ask share what it has computed. */
export function perForm<Result>(create: (form: FieldPath) => Select<Result>) {
  const selectors = new Map<FieldPath, Select<Result>>();
  return (form: FieldPath): Select<Result> => {
    const select = selectors.get(form) ?? create(form);
    selectors.set(form, select);
    return select;
  };
}

/*
 * Reads forms and their fields out of the root state by absolute path. Every selector goes through
 * `findForm`, which walks down from the root until it meets a marked form state and splits the
 * path there. The selectors then read the form's value by keys, and its errors and touched fields
 * by relative path.
 */
import { get } from 'immutable';
import { type FieldPath, keysBelow } from './fieldPath';
import { readIn } from './fieldValue';
import { type FormState, isFormState } from './formState';

type FieldState = {
  value: unknown;
  /** Whether the whole form is unchanged since it was loaded. */
  pristine: boolean;
  touched: boolean;
  errors: readonly string[];
};

/**
 * `keys` are unescaped and serve to read the value. `path` keeps its escapes, because `touched`
 * and `errors` are indexed by the escaped path.
 */
type Found = { form: FormState; keys: readonly string[]; path: FieldPath };

/** Finds the form that contains a path. The path starts at the root state, with a slice's key. */
function findForm(root: unknown, path: FieldPath): Found | null {
  const segments = path.split('.');
  let holder = root;
  // Stops at the first form on the way down. If the state at `survey` is a form, `survey.q1.a`
  // gives the keys `q1` and `a` and the path `q1.a`; `survey` itself gives no keys and an empty
  // path.
  for (const [index, segment] of segments.entries()) {
    if (typeof holder !== 'object' || holder === null) return null;
    holder = get(holder as Record<string, unknown>, segment, undefined);
    if (isFormState(holder)) {
      const model = segments.slice(0, index + 1).join('.');
      return {
        form: holder,
        keys: keysBelow(model, path) ?? [],
        path: path.slice(model.length + 1),
      };
    }
  }
  return null;
}

export function selectForm(root: unknown, model: FieldPath): FormState {
  const found = findForm(root, model);
  if (!found) throw new Error(`No reducer in the store holds the form "${model}"`);
  return found.form;
}

/**
 * Undefined can mean a missing form as well as a missing value.
 */
export function selectFormValue(root: unknown, path: FieldPath): unknown {
  const found = findForm(root, path);
  return found ? readIn(found.form.value, found.keys) : undefined;
}

export function selectFieldState(root: unknown, path: FieldPath): FieldState | null {
  const found = findForm(root, path);
  if (!found) return null;
  return {
    value: readIn(found.form.value, found.keys),
    pristine: found.form.pristine,
    touched: found.form.touched.includes(found.path),
    errors: found.form.errors[found.path] ?? [],
  };
}

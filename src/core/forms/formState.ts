/*
 * Holds the state of one form and the reducer that changes it. An action passes two checks, that
 * its path lies within the form and that no key is refused, before `reduceForm` applies it. Values
 * are replaced by copies, and an action without effect often returns the same object, which lets
 * subscribers compare by reference.
 */
import type { Action } from 'redux';
import { appLogger } from '@/vocabulary';
import { type FieldPath, isRefused, keysBelow } from './fieldPath';
import { keepEntries, mergeInto, readIn, writeIn } from './fieldValue';
import type { FieldErrors, FormAction } from './formActions';

/**
 * Marks form states so that `findForm` can recognise them at any depth. Object spread copies the
 * symbol, so `{ ...form }` keeps the mark, but JSON drops it.
 */
const formMark = Symbol('form');

export type FormState = {
  readonly [formMark]: true;
  readonly value: unknown;
  /** The value that `reset` restores. */
  readonly loaded: unknown;
  readonly pristine: boolean;
  /** Field paths, relative to the form. */
  readonly touched: readonly FieldPath[];
  readonly errors: FieldErrors;
};

/**
 * The value is also the loaded one, so a reset right after this changes nothing.
 */
export function formOf(value: unknown): FormState {
  return { [formMark]: true, value, loaded: value, pristine: true, touched: [], errors: {} };
}

export function isFormState(value: unknown): value is FormState {
  return typeof value === 'object' && value !== null && formMark in value;
}

const isFormAction = (action: Action): action is FormAction => action.type.startsWith('forms/');

/** The reducer of one form; `model` is the path of its state in the store. */
export function createFormReducer(model: FieldPath, initialValue: unknown) {
  const initial = formOf(initialValue);

  return (form: FormState = initial, action: Action): FormState => {
    if (!isFormAction(action)) return form;
    const keys = keysBelow(model, action.model);
    // Each form's reducer also gets the actions meant for other forms, and ignores them here. The
    // form's own path gives an empty array, which is truthy and passes.
    if (!keys) return form;
    if (isRefused(keys)) {
      appLogger.error(`A form refused a field of the name "${keys.join('.')}"`);
      return form;
    }
    // For the model `survey`, the path `survey.q1.a` becomes `q1.a`, and `survey` becomes the
    // empty string.
    return reduceForm(form, action, keys, action.model.slice(model.length + 1));
  };
}

function reduceForm(
  form: FormState,
  action: FormAction,
  keys: readonly string[],
  path: FieldPath,
): FormState {
  const current = readIn(form.value, keys);
  const changed = (value: unknown): FormState => ({
    ...form,
    value: writeIn(form.value, keys, value),
    pristine: false,
    errors: withoutErrorsAt(form.errors, path),
  });

  switch (action.type) {
    case 'forms/changed':
      // An equal value also leaves the errors and `pristine` alone. Objects are compared by
      // reference, so one mutated in place counts as unchanged.
      if (Object.is(current, action.value)) return form;
      return action.silent
        ? { ...changed(action.value), pristine: form.pristine }
        : changed(action.value);
    case 'forms/merged':
      // The merge is shallow: a nested object in `values` replaces the old one whole.
      return changed(mergeInto(current, action.values));
    case 'forms/filtered':
      return changed(keepEntries(current, action.keep));
    case 'forms/loaded':
      // Loading only `b` = 3 into `{ a: 1, b: 2 }` makes `{ a: 1, b: 3 }` the loaded value of the
      // whole form, and clears all errors and touched marks.
      return formOf(writeIn(form.value, keys, action.value));
    case 'forms/reset':
      // Resetting one field leaves `pristine` as it was, since other fields may still differ from
      // the loaded value.
      return keys.length === 0
        ? formOf(form.loaded)
        : { ...changed(readIn(form.loaded, keys)), pristine: form.pristine };
    case 'forms/touched':
      return form.touched.includes(path) ? form : { ...form, touched: [...form.touched, path] };
    case 'forms/errorsSet':
      // Replaces all errors of the form. Their paths are relative to the form, not to
      // `action.model`.
      return { ...form, errors: action.errors };
  }
}

/** A change clears the errors of its field, and of the field's descendants and ancestors. */
function withoutErrorsAt(errors: FieldErrors, path: FieldPath): FieldErrors {
  // For `a.b` this matches `a`, `a.b` and `a.b.c`, but not `a.bc`, thanks to the dot. An empty
  // path, the whole form, matches everything.
  const touches = (other: string) =>
    path === '' || other === path || other.startsWith(`${path}.`) || path.startsWith(`${other}.`);
  const left = Object.entries(errors).filter(([other]) => !touches(other));
  // Keeps the same object if nothing was removed, because the form store notifies its error
  // listeners when the reference changes.
  return left.length === Object.keys(errors).length ? errors : Object.fromEntries(left);
}

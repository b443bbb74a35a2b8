import type { FieldPath } from './fieldPath';

/** Validator keys that failed, by field path relative to the form. */
export type FieldErrors = Readonly<Record<string, readonly string[]>>;

export type FormAction =
  | { type: 'forms/changed'; model: FieldPath; value: unknown; silent: boolean }
  | { type: 'forms/merged'; model: FieldPath; values: unknown }
  | {
      type: 'forms/filtered';
      model: FieldPath;
      keep: (value: unknown, key: string) => boolean;
    }
  | { type: 'forms/loaded'; model: FieldPath; value: unknown }
  | { type: 'forms/reset'; model: FieldPath }
  | { type: 'forms/touched'; model: FieldPath }
  | { type: 'forms/errorsSet'; model: FieldPath; errors: FieldErrors };

/**
 * Store actions that change the form value at an absolute path. Screens, sagas and the `Command`s
 * that reducers return may dispatch them.
 */
export const formActions = {
  /** With `silent` the form stays pristine. Set it when the app makes the change, not the user. */
  change: (model: FieldPath, value: unknown, { silent = false } = {}): FormAction => ({
    type: 'forms/changed',
    model,
    value,
    silent,
  }),
  merge: (model: FieldPath, values: unknown): FormAction => ({
    type: 'forms/merged',
    model,
    values,
  }),
  filter: (model: FieldPath, keep: (value: unknown, key: string) => boolean): FormAction => ({
    type: 'forms/filtered',
    model,
    keep,
  }),
  /** Replaces the value at the path and makes the form pristine. */
  load: (model: FieldPath, value: unknown): FormAction => ({ type: 'forms/loaded', model, value }),
  /** Restores the value that was last loaded. */
  reset: (model: FieldPath): FormAction => ({ type: 'forms/reset', model }),
  touch: (model: FieldPath): FormAction => ({ type: 'forms/touched', model }),
  /** Sets errors that the server found, for example. Changing a field removes its error. */
  setErrors: (model: FieldPath, errors: FieldErrors): FormAction => ({
    type: 'forms/errorsSet',
    model,
    errors,
  }),
};

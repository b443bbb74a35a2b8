import { get } from 'immutable';
import type { Action } from 'redux';
import { type FieldPath, joinPath, keysBelow } from './fieldPath';
import { findIn, readIn } from './fieldValue';
import { formActions } from './formActions';
import type { FormState } from './formState';
import { failingKeys, type Validators } from './validation';

/** Where a form's state lives: in the Redux store, or in one component. */
export type FormSource = {
  read: () => FormState;
  dispatch: (action: Action) => void;
  subscribe: (listener: () => void) => () => void;
};

type Subscription = { keys: readonly string[]; listener: () => void };

/**
 * One form as its controls see it. A change notifies only the controls of the answer that changed,
 * so a page of hundreds of questions costs no more per key press than a short one.
 */
export type FormStore = {
  model: FieldPath;
  read: () => FormState;
  dispatch: (action: Action) => void;
  valueAt: (path: FieldPath) => unknown;
  /** Finds the current path of a value. Removing a row from an array moves the rows after it. */
  findPath: (test: (value: unknown) => boolean) => FieldPath | undefined;
  subscribe: (path: FieldPath, listener: () => void) => () => void;
  addValidators: (path: FieldPath, validators: Validators) => () => void;
  /** The keys of the failing validators at the path; with `below`, also of its descendants. */
  errorsAt: (path: FieldPath, below: boolean) => string[];
  /**
   * Calls the listener when the errors at the path may have changed, for example because a
   * validator was added.
   */
  subscribeErrors: (path: FieldPath, listener: () => void) => () => void;
  /** Marks the invalid fields at and below the path as touched, and returns their paths. */
  validate: (path: FieldPath) => FieldPath[];
};

export function createFormStore(model: FieldPath, source: FormSource): FormStore {
  const subscriptions = new Set<Subscription>();
  /** Validators by the first key of their path, then by path. */
  const checks = new Map<string, Map<FieldPath, Set<Validators>>>();
  const errorListeners = new Set<() => void>();
  let isNotifyQueued = false;
  let seen = source.read();
  let stop: (() => void) | undefined;

  const keysOf = (path: FieldPath) => {
    const keys = keysBelow(model, path);
    if (!keys) throw new Error(`The form "${model}" has no field "${path}"`);
    return keys;
  };

  const notifyChanged = () => {
    const before = seen;
    seen = source.read();
    if (before === seen) return;
    for (const { keys, listener } of [...subscriptions]) {
      if (topValue(before.value, keys[0]) !== topValue(seen.value, keys[0])) listener();
    }
    if (before.errors !== seen.errors) for (const listener of [...errorListeners]) listener();
  };

  const valueAt = (path: FieldPath) => readIn(source.read().value, keysOf(path));

  // The controls of a page add their validators one after another. The error listeners are called
  // only once, after all of them.
  const notifyErrorListeners = () => {
    if (errorListeners.size === 0 || isNotifyQueued) return;
    isNotifyQueued = true;
    queueMicrotask(() => {
      isNotifyQueued = false;
      for (const listener of [...errorListeners]) listener();
    });
  };

  const subscribe: FormStore['subscribe'] = (path, listener) => {
    const subscription = { keys: keysOf(path), listener };
    if (subscriptions.size === 0) {
      seen = source.read();
      stop = source.subscribe(notifyChanged);
    }
    subscriptions.add(subscription);
    return () => {
      subscriptions.delete(subscription);
      if (subscriptions.size === 0) stop?.();
    };
  };

  /**
   * Returns the validators whose paths begin with the same key as `path`. Checking only these is
   * faster than checking all validators of the form.
   */
  const checksNear = (path: FieldPath) => {
    const [key] = keysOf(path);
    return key === undefined ? [...checks.values()] : [checks.get(key) ?? new Map()];
  };

  const errorsAt = (path: FieldPath, below: boolean) => {
    const isMeant = (other: FieldPath) => other === path || (below && other.startsWith(`${path}.`));
    const found = checksNear(path)
      .flatMap((near) => [...near])
      .filter(([other]) => isMeant(other))
      .flatMap(([other, sets]) => [...sets].flatMap((set) => failingKeys(set, valueAt(other))));
    const external = Object.entries(source.read().errors)
      .filter(([other]) => isMeant(other === '' ? model : `${model}.${other}`))
      .flatMap(([, keys]) => keys);
    return [...new Set([...found, ...external])];
  };

  return {
    model,
    read: source.read,
    dispatch: source.dispatch,
    valueAt,
    findPath: (test) => {
      const keys = findIn(source.read().value, test);
      return keys && joinPath(model, ...keys);
    },
    subscribe,
    addValidators: (path, validators) => {
      const key = keysOf(path)[0] ?? '';
      const near = checks.get(key) ?? new Map<FieldPath, Set<Validators>>();
      const sets = near.get(path) ?? new Set();
      // Two controls may add the same `validators` object for one path. Each stores a copy, so that
      // it removes only its own when it unmounts.
      const own = { ...validators };
      checks.set(key, near.set(path, sets.add(own)));
      notifyErrorListeners();
      return () => {
        sets.delete(own);
        if (sets.size === 0) near.delete(path);
        notifyErrorListeners();
      };
    },
    errorsAt,
    subscribeErrors: (path, listener) => {
      errorListeners.add(listener);
      const unsubscribe = subscribe(path, listener);
      return () => {
        errorListeners.delete(listener);
        unsubscribe();
      };
    },
    validate: (path) => {
      const failing = checksNear(path)
        .flatMap((near) => [...near.keys()])
        .filter(
          (other) =>
            (other === path || other.startsWith(`${path}.`)) && errorsAt(other, false).length > 0,
        );
      for (const other of failing) source.dispatch(formActions.touch(other));
      return failing;
    },
  };
}

function topValue(value: unknown, key: string | undefined): unknown {
  if (key === undefined || typeof value !== 'object' || value === null) return value;
  return get(value as Record<string, unknown>, key, undefined);
}

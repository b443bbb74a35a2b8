import { get } from 'immutable';
import { isEmptyAnswer } from '../model';

/**
 * `check` tests a whole answer. `unwrap` returns the part of the test that applies to one field of
 * the answer, or null if there is none.
 */
export type Check = {
  check: (value: unknown) => boolean;
  unwrap: (key: string) => Check | null;
};

/** With this key, `unwrap` returns the test for a single entry of a repeating answer. */
const oneEntry = 'unwrap_repeating_only';

export function predicateCheck(predicate: (value: unknown) => unknown): Check {
  return { check: (value) => Boolean(predicate(value)), unwrap: () => null };
}

export function pathCheck(inner: Check, field: string): Check {
  return {
    check: (value) => inner.check(get(value as Record<string, unknown>, field, undefined)),
    unwrap: (key) => (key === field ? inner : null),
  };
}

export function allChecks(checks: readonly Check[]): Check {
  return {
    check: (value) => checks.every((one) => one.check(value)),
    unwrap: (key) => {
      const parts = checks.flatMap((one) => one.unwrap(key) ?? []);
      return parts.length > 0 ? allChecks(parts) : null;
    },
  };
}

/** Applies `inner` to each entry of a repeating answer. */
export function repeatingCheck(inner: Check): Check {
  return {
    check: (entries) =>
      entries === null || entries === undefined
        ? inner.check(entries)
        : Object.values(entries).every((entry) => inner.check(entry?.value)),
    unwrap: (key) => (key === oneEntry ? inner : inner.unwrap(key)),
  };
}

export function allowEmptyCheck(inner: Check, isEmpty = isEmptyAnswer): Check {
  return { check: (value) => isEmpty(value) || inner.check(value), unwrap: () => null };
}

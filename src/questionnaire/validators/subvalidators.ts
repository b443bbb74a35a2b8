import type { Validators } from '@/core/forms';
import {
  type AdaptedValidator,
  checkOf,
  isAdapted,
  type Test,
  validatorOf,
} from './adaptedValidator';
import { allChecks, pathCheck } from './checks';

/** Applies the test to the value at each path. */
export function subvalidator(test: Test, ...paths: readonly string[][]): AdaptedValidator {
  return validatorOf(allChecks(paths.map((path) => path.reduceRight(pathCheck, checkOf(test)))));
}

const parts = new WeakMap<Validators, Map<string, Validators | null>>();

/**
 * Returns the validators for one field of a composite answer, or for one entry of a repeating
 * answer. The result is cached, because a form would treat a new object as changed rules.
 */
export function subvalidators(set: Validators | null | undefined, key: string): Validators | null {
  if (!set) return null;
  const known = parts.get(set) ?? new Map<string, Validators | null>();
  parts.set(set, known);
  const part = known.get(key) ?? unwrap(set, key);
  known.set(key, part);
  return part;
}

function unwrap(set: Validators, key: string): Validators | null {
  const found = Object.entries(set).flatMap(([name, validator]) => {
    const check = isAdapted(validator) ? validator.tests.unwrap(key) : null;
    return check ? [[name, validatorOf(check)]] : [];
  });
  return found.length > 0 ? Object.fromEntries(found) : null;
}

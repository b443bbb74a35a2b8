import type { Validator } from '@/core/forms';
import { toJS } from '../model';
import { type Check, predicateCheck } from './checks';

/** Accepts plain and Immutable.js values. `subvalidators` can extract the tests of a field. */
export type AdaptedValidator = Validator & { readonly tests: Check };

/** The parameter is `never`, so that each test can declare the type of its answers. */
export type Test = (value: never) => unknown;

type Tests<Key extends string> = Readonly<Record<Key, Test>>;

export function validatorOf(tests: Check): AdaptedValidator {
  return Object.assign((value: unknown) => tests.check(toJS(value)), { tests });
}

export function isAdapted(test: Test): test is AdaptedValidator {
  return 'tests' in test;
}

export function checkOf(test: Test): Check {
  return isAdapted(test) ? test.tests : predicateCheck(test as Validator);
}

export function mapChecks<Key extends string>(
  set: Tests<Key>,
  change: (check: Check, key: string) => Check,
): Record<Key, AdaptedValidator> {
  const validators = Object.entries<Test>(set).map(([key, test]) => [
    key,
    validatorOf(change(checkOf(test), key)),
  ]);
  return Object.fromEntries(validators);
}

export function adaptedValidator(test: Test): AdaptedValidator {
  return validatorOf(checkOf(test));
}

export function adaptedValidators<Key extends string>(set: Tests<Key>) {
  return mapChecks(set, (check) => check);
}

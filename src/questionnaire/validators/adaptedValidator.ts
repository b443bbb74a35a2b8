import type { Validator } from '@/core/forms';
import { toJS } from '../model';
import { type Check, predicateCheck } from './checks';

/** Takes persistent and plain answers alike, and can be taken apart by field. */
export type AdaptedValidator = Validator & { readonly tests: Check };

/** May name the type of the answers that it is used for. */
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

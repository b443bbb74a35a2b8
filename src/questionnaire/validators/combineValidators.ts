import type { Validators } from '@/core/forms';
import { checkOf, mapChecks, type Test, validatorOf } from './adaptedValidator';
import {
  allChecks,
  allowEmptyCheck,
  type Check,
  pathCheck,
  predicateCheck,
  repeatingCheck,
} from './checks';

type IsEmpty = (value: unknown) => boolean;
type SetsByField = Readonly<Record<string, Validators | null | undefined>>;

/** Whether the validator with this key requires an answer. Others only check a given answer. */
export function asksForAnswer(key: string): boolean {
  return key.startsWith('required');
}

/** Groups the checks of all fields by the key of their validator. */
export function getChecksByName(sets: SetsByField): Record<string, Check[]> {
  const checks: Record<string, Check[]> = {};
  for (const [field, set] of Object.entries(sets)) {
    for (const [key, validator] of Object.entries(set ?? {})) {
      checks[key] = [...(checks[key] ?? []), pathCheck(checkOf(validator), field)];
    }
  }
  return checks;
}

/** Combines the validators of the fields to validators for the composite answer. */
export function combineSubvalidators(sets: SetsByField): Validators {
  const validators = Object.entries(getChecksByName(sets)).map(([key, checks]) => [
    key,
    validatorOf(allChecks(checks)),
  ]);
  return Object.fromEntries(validators);
}

/** Applies the validators to every entry of a repeating answer. */
export function repeating(set: Validators, isRequired = true, isEmpty?: IsEmpty): Validators {
  return mapChecks(set, (check, key) => {
    if (!asksForAnswer(key)) return repeatingCheck(check);
    if (!isRequired) return repeatingCheck(allowEmptyCheck(check, isEmpty));
    return allChecks([repeatingCheck(check), predicateCheck(hasEntries)]);
  });
}

export function combineRepeatingSubvalidators(
  sets: SetsByField,
  isRequired = true,
  isEmpty?: IsEmpty,
): Validators {
  return repeating(combineSubvalidators(sets), isRequired, isEmpty);
}

/** Accepts an empty answer, but applies the validators as soon as something is entered. */
export function allowEmpty<Key extends string>(
  set: Readonly<Record<Key, Test>>,
  isEmpty?: IsEmpty,
) {
  return mapChecks(set, (check) => allowEmptyCheck(check, isEmpty));
}

const hasEntries = (value: unknown) => Object.keys(value ?? {}).length > 0;

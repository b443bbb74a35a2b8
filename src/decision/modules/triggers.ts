/*
 * Maps the operator names in rules to comparisons of a result with the rule's operand. "truthy"
 * and "falsy" ignore the operand.
 */
import { compare } from '../facts/compare';
import { looselyEqual } from '../rules/looselyEqual';

const triggers = {
  truthy: (result: unknown) => Boolean(result),
  falsy: (result: unknown) => !result,
  'less than': compare.lt,
  'greater than': compare.gt,
  'greater or equal to': compare.gte,
  'equal to': looselyEqual,
  'not equal to': (result: unknown, operand: unknown) => !looselyEqual(result, operand),
};

export type TriggerOperator = keyof typeof triggers;

export function isTriggered(
  result: unknown,
  operator: TriggerOperator = 'truthy',
  operand?: unknown,
): boolean {
  // Operators are data, so the type can't guarantee them. `hasOwn` also rejects inherited names
  // such as "toString", which a plain lookup would find.
  if (!Object.hasOwn(triggers, operator)) {
    throw new Error(`Unsupported trigger "${operator} ${operand}"`);
  }
  return triggers[operator](result, operand);
}

/*
 * Evaluates one rule, checks its result against the trigger and returns what happened. Errors from
 * any of these steps become an outcome with `error`, so the caller can go on with the next rule.
 */
import { Facts } from '../facts/facts';
import type { DslQuery } from '../rules/dslQuery';
import type { Rule } from './ruleset';
import { isTriggered } from './triggers';

/**
 * Other code tests for the keys `score` and `error`, so an untriggered outcome must not have a
 * `score` key, not even an undefined one.
 */
export type RuleOutcome =
  | { rule: Rule; result: unknown; triggered: false; output: '' }
  | { rule: Rule; result: unknown; triggered: true; score: number; output: string }
  | { rule: Rule; error: string };

export async function runRule(rule: Rule, query: DslQuery): Promise<RuleOutcome> {
  try {
    const result = await query.eval(rule.code);
    checkResult(result, rule);
    if (!isTriggered(result, rule.triggerOperator, rule.triggerOperand)) {
      return { rule, result, triggered: false, output: '' };
    }
    // A missing weight or a result that isn't numeric counts as 0, and the rule still triggers.
    // The result "42" scores 42.
    const score = Number((rule.output === 'variable' ? result : rule.weight) ?? 0) || 0;
    return { rule, result, triggered: true, score, output: writeOutput(rule, result) };
  } catch (error) {
    return { rule, error: error instanceof Error ? error.message : String(error) };
  }
}

/**
 * A numeric operand demands a numeric result, whichever the operator: the text "42" is an error
 * here.
 */
function checkResult(result: unknown, { triggerOperand }: Rule): void {
  const isList = Array.isArray(result) || result instanceof Facts;
  if (isList) throw new Error("Result can't be an array.");
  if (typeof triggerOperand !== 'number') return;
  if (typeof result !== 'number' || Number.isNaN(result)) {
    // `withoutAnswer` in module.ts finds the answer by the words around it, so both must change
    // together.
    throw new Error(`Expected a numeric result but got "${result}" instead`);
  }
}

function writeOutput({ stringOutType, stringOut = '' }: Rule, result: unknown): string {
  if (stringOutType === 'variable') return String(result);
  return stringOutType === 'fixed' ? stringOut : '';
}

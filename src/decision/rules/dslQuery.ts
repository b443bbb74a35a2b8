import type { Facts } from '../facts/facts';
import { evaluateRule } from './evaluateRule';
import { parseRule } from './parseRule';

export type RuleContext = Readonly<Record<string, unknown>>;

/** Evaluates rules in the rule language with the facts about a person. */
export class DslQuery {
  readonly facts: Facts;
  /** The variables that rules can name. */
  readonly context: RuleContext;

  constructor(facts: Facts, context: RuleContext = {}) {
    this.facts = facts;
    this.context = { now: new Date(), ...context };
  }

  async eval(code: string | undefined): Promise<unknown> {
    if (!code?.trim()) return undefined;
    return evaluateRule(parseRule(code.replace(/\s/g, ' ')), this);
  }
}

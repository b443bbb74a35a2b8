import { moduleReference } from '@/fhir';
import { Timer } from '../facts/timer';
import type { RuleContext } from '../rules/dslQuery';
import type { Person } from '../rules/person';
import { splitCodeWithLookup } from '../rules/ruleLookups';
import { buildResult } from './buildResult';
import { decisionLogger } from './decisionLogger';
import { type RawResult, Result } from './result';
import { findModuleByCode, type Ruleset } from './ruleset';
import { type RuleOutcome, runRule } from './runRule';

const maxStackDepth = 10;

type Options = {
  ruleset: Ruleset;
  /** Every module there is: `exceptIf` may name any of them. */
  dependencies: readonly Ruleset[];
  person: Person;
  context?: RuleContext;
};

/** A single run of a decision module. */
export class Module {
  readonly #options: Options;
  /** Number of modules from `exceptIf` that are running, nested or in parallel. */
  stackDepth = 0;

  constructor(options: Options) {
    this.#options = options;
  }

  /** The references that rules look up with `"…" | source`, in order and with repeats. */
  static calculateDependencies({ rules = [] }: Ruleset): { reference: string }[] {
    return rules
      .flatMap(({ code = '' }) => splitCodeWithLookup(code))
      .flatMap(({ method, identifier = '' }) =>
        method === 'source' ? { reference: identifier } : [],
      );
  }

  run(): Promise<Result> {
    return this.runRuleset(this.#options.ruleset);
  }

  /** Returns the result from the person's facts if there is one, otherwise runs the rules. */
  async runRuleset(ruleset: Ruleset): Promise<Result> {
    const { id, name, rules = [] } = ruleset;
    if (rules.length === 0) decisionLogger.warn(`Module ${id} ${name} has no rules`);

    const reference = moduleReference(id);
    const earlierResults = this.#options.person.query().bySource(reference).setRequire(false);
    const fact = earlierResults.latest().first();
    if (!fact) return this.runRulesetOnFacts(ruleset);

    const result = new Result(fact.data.value as RawResult);
    decisionLogger.info(`Using cached result for ${reference} calculated at ${result.triggeredAt}`);
    return result;
  }

  async runRulesetOnFacts(ruleset: Ruleset): Promise<Result> {
    const { id, name, rules = [], exceptIf = [] } = ruleset;
    const timer = new Timer().start();
    const query = this.#options.person.dslQuery(this.#options.context);

    const runs = await Promise.allSettled(exceptIf.map(({ code }) => this.runDependency(code)));
    const others = runs.flatMap((run) => (run.status === 'fulfilled' ? run.value : []));
    const names = others.filter(({ score }) => score).map((other) => other.name);
    if (names.length > 0) {
      const reason = `because module(s) ${names.join(', ')} triggered`;
      decisionLogger.info(`Skipping module ${id} ${name} ${reason}`);
      const runtime = timer.stop().ms();
      return buildResult(ruleset, { details: [], messages: [`Skipped ${reason}`], runtime });
    }
    // An error in a module from `exceptIf` is thrown only now, because a score from another one is
    // enough to skip this module.
    const failure = runs.find((run) => run.status === 'rejected');
    if (failure) throw failure.reason;

    const details: RuleOutcome[] = [];
    for (const rule of rules) {
      const outcome = await runRule(rule, query);
      details.push(outcome);
      // The error may quote an answer, so the log only names the rule.
      if ('error' in outcome) {
        decisionLogger.warn(`Error in DS module ${name}`, { rule: rule.code });
      }
    }
    return buildResult(ruleset, { details, runtime: timer.stop().ms() });
  }

  async runDependency(code: string): Promise<Result> {
    const ruleset = findModuleByCode(this.#options.dependencies, code);
    if (!ruleset) throw new Error(`No CDSS module has the code ${code}`);

    this.stackDepth += 1;
    if (this.stackDepth > maxStackDepth) {
      throw new Error(
        `Could not run dependent CDSS module. Stack depth (${maxStackDepth}) exceeded`,
      );
    }
    const result = await this.runRuleset(ruleset);
    this.stackDepth -= 1;
    // A module with a score has triggered, even if some of its rules failed.
    if (result.failedAt && !result.score) {
      const errors = result.errors.map(withoutAnswer).join(', ');
      throw new Error(`Could not run CDSS Module "${ruleset.name}": [ ${errors} ]`);
    }
    return result;
  }
}

/** Removes the answer from an error message, since thrown errors are logged. */
function withoutAnswer(error: string): string {
  return error.replace(/ got ".*" instead$/s, ' got something else');
}

/*
 * Adds up the outcomes of a module's rules into the `Result` that is stored. Outcomes are told
 * apart by their keys: those with `score` give the score and output, those with `error` give the
 * errors. Empty `details`, as for a skipped module, leave the score, severity and both times
 * undefined.
 */
import { moduleReference } from '@/fhir';
import { type RawResult, Result } from './result';
import type { Ruleset } from './ruleset';
import type { RuleOutcome } from './runRule';

type Run = { details: RuleOutcome[]; messages?: string[]; runtime?: number };

export function buildResult(ruleset: Ruleset, { details, messages = [], runtime }: Run): Result {
  const triggered = details.filter((outcome) => 'score' in outcome);
  const errors = details.flatMap((outcome) => ('error' in outcome ? outcome.error : []));
  // Undefined means that no rule triggered. A score of 0 means that rules triggered with scores
  // that add up to 0.
  const score =
    triggered.length > 0 ? triggered.reduce((sum, rule) => sum + rule.score, 0) : undefined;
  // One time serves both fields, since a run can fail in one rule and trigger in another.
  const now = new Date().toISOString();

  const record: RawResult = {
    name: ruleset.name,
    display: ruleset.display,
    description: ruleset.description,
    color: ruleset.color,
    module: { reference: moduleReference(ruleset.id) },
    maxScore: ruleset.maxScore,
    precision: ruleset.precision,
    code: ruleset.code,
    outputType: ruleset.outputType,
    priority: ruleset.priority,
    severity: severityOf(score, ruleset.threshold),
    score,
    output: triggered.map(({ output }) => output).join(ruleset.outputSeparator || ' '),
    failedAt: errors.length > 0 ? now : undefined,
    triggeredAt: triggered.length > 0 ? now : undefined,
    errors,
    details,
    messages,
    stats: { ran: details.length - errors.length, runtime },
  };
  return new Result(record);
}

/**
 * The threshold may be text: "5" works like 5, and a score of exactly 5 is "high".
 */
function severityOf(score: number | undefined, threshold: unknown): RawResult['severity'] {
  const limit = Number.parseFloat(String(threshold));
  if (score === undefined || Number.isNaN(limit)) return undefined;
  return score >= limit ? 'high' : 'low';
}

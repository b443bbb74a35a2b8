import { moduleReference } from './moduleReference';
import { type RawResult, Result } from './result';
import type { Ruleset } from './ruleset';
import type { RuleOutcome } from './runRule';

type Run = { details: RuleOutcome[]; messages?: string[]; runtime?: number };

export function buildResult(ruleset: Ruleset, { details, messages = [], runtime }: Run): Result {
  const triggered = details.filter((outcome) => 'score' in outcome);
  const errors = details.flatMap((outcome) => ('error' in outcome ? outcome.error : []));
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
    score: triggered.length > 0 ? triggered.reduce((sum, { score }) => sum + score, 0) : undefined,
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

import {
  CODING_SYSTEM_AUDIENCE,
  type RawCoding,
  type RawReference,
  Task,
  type TaskEntry,
} from '@/fhir';
import type { RuleOutcome } from './runRule';

/** The result of a module's run, as it is stored. */
export type RawResult = {
  name?: string;
  display?: string;
  description?: string;
  color?: string;
  module: RawReference;
  maxScore?: number;
  precision?: number;
  code?: RawCoding[];
  outputType?: string;
  priority?: number | string;
  /** Absent without a score, or without a numeric threshold. */
  severity?: 'low' | 'high';
  /** Absent when no rule triggered. */
  score?: number;
  output: string;
  failedAt?: string;
  triggeredAt?: string;
  errors: string[];
  details: RuleOutcome[];
  messages: string[];
  stats: { ran: number; runtime?: number };
};

class ResultFields {
  constructor(record: RawResult) {
    Object.assign(this, record);
  }
}

export class Result extends (ResultFields as new (record: RawResult) => Readonly<RawResult>) {
  /** The audience tags that the device gets when the module triggers. */
  get audiences(): string[] {
    return (this.code ?? [])
      .filter(({ system }) => system === CODING_SYSTEM_AUDIENCE)
      .flatMap(({ code }) => code ?? []);
  }

  asTaskInput(): TaskEntry {
    return Task.buildIOForCode(Task.inputCodes.drimFlags, { valueObject: { ...this } });
  }
}

import type { RawCoding } from '@/fhir';
import type { TriggerOperator } from './triggers';

export type Rule = {
  /** Expression in the rule language, such as `'fever'|syncId|latest|value`. */
  code?: string;
  /** With "variable", the score of the rule is its result, otherwise its `weight`. */
  output?: string;
  weight?: number;
  triggerOperator?: TriggerOperator;
  triggerOperand?: unknown;
  /** Text for the module's output: the rule's result ("variable") or `stringOut` ("fixed"). */
  stringOutType?: string;
  stringOut?: string;
};

/** A decision module as the back end serves it. */
export type Ruleset = {
  resourceType?: string;
  id: string;
  name?: string;
  display?: string;
  description?: string;
  color?: string;
  /** `exceptIf` of other modules refers to these codes. Those of the audience system are tags. */
  code?: RawCoding[];
  rules?: Rule[];
  /** This module is skipped if a module with one of these codes has a score. */
  exceptIf?: { code: string }[];
  maxScore?: number;
  precision?: number;
  outputType?: string;
  outputSeparator?: string;
  priority?: number | string;
  /** The score from which the result's severity is "high". */
  threshold?: unknown;
};

export function findModuleByCode(modules: readonly Ruleset[], code: string): Ruleset | undefined {
  return modules.find((module) => module.code?.some((own) => own.code === code));
}

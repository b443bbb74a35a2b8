import type { RawCoding } from '@/fhir';
import type { TriggerOperator } from './triggers';

export type Rule = {
  /** Expression in the rule language, such as `'fever'|syncId|latest|value`. */
  code?: string;
  /** With "variable", the score of the rule is the result of `code`, otherwise its `weight`. */
  output?: string;
  weight?: number;
  triggerOperator?: TriggerOperator;
  triggerOperand?: unknown;
  /** The text that the rule outputs: the result of `code` ("variable") or `stringOut` ("fixed"). */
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
  /**
   * Codes by which `exceptIf` of other modules refers to this module. Codes with the audience
   * system are also the tags that the module gives the device.
   */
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

import type { RawCoding } from '@/fhir';
import type { TriggerOperator } from './triggers';

export type Rule = {
  /** In the rule language. */
  code?: string;
  /** "variable": the rule scores its result, else its weight. */
  output?: string;
  weight?: number;
  triggerOperator?: TriggerOperator;
  triggerOperand?: unknown;
  /** "variable": the result is the rule's text; "fixed": `stringOut` is. */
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
  /** Other modules name this one by these codes; those of the audience system are its tags. */
  code?: RawCoding[];
  rules?: Rule[];
  /** When one of these scores, this module is skipped. */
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

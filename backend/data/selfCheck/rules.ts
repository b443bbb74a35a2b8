import type { Ruleset } from '@/decision';
import { CODING_SYSTEM_AUDIENCE } from '@/fhir';

const answer = (question: string) => `'${question}'|syncId|optional|latest|value`;

/** Rule: the question was answered with yes. */
export const isYes = (question: string) => answer(question);

/** Rule: one of these options was chosen. */
export const isOneOf = (question: string, ...codes: string[]) =>
  codes.map((code) => `((${answer(question)}) is '${code}')`).join(' || ');

export const isAnswered = (question: string) => `('${question}'|syncId|optional|numFacts) > 0`;

/** Rule: the temperature, answered in either unit, is at least this many degrees Celsius. */
export const isTemperatureFrom = (question: string, celsius: number) =>
  `${isAnswered(question)} && ('${question}'|syncId|latest|toUnits('tempC')) gte ${celsius}`;

export const anyOf = (rules: string[]) => `(${rules.map((rule) => `(${rule})`).join(' || ')})`;

type Module = {
  id: string;
  /** A description for the people who maintain the rules. */
  display: string;
  /** The tag that the device holds while the module triggers. */
  audience: string;
  /** The rules. The module triggers if at least one of them is true. */
  when: string[];
  /** Tags of modules with a higher priority. If one of these triggers, this module does not. */
  unless?: string[];
};

export const module = ({ id, display, audience, when, unless = [] }: Module): Ruleset => ({
  resourceType: 'DecisionSupportModule',
  id,
  name: id,
  display,
  outputType: 'score',
  code: [{ system: CODING_SYSTEM_AUDIENCE, code: audience, display }],
  rules: when.map((code) => ({ code, triggerOperator: 'truthy', weight: 1 })),
  exceptIf: unless.map((code) => ({ code })),
});

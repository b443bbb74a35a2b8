import type { Ruleset } from '@/decision';
import { CODING_SYSTEM_AUDIENCE } from '@/fhir';

const answer = (question: string) => `'${question}'|syncId|optional|latest|value`;

/** The question was answered with yes. */
export const isYes = (question: string) => answer(question);

/** One of these options was chosen. */
export const isOneOf = (question: string, ...codes: string[]) =>
  codes.map((code) => `((${answer(question)}) is '${code}')`).join(' || ');

export const isAnswered = (question: string) => `('${question}'|syncId|optional|numFacts) > 0`;

/** The temperature, answered in either unit, is at least this many degrees Celsius. */
export const isTemperatureFrom = (question: string, celsius: number) =>
  `${isAnswered(question)} && ('${question}'|syncId|latest|toUnits('tempC')) gte ${celsius}`;

export const anyOf = (rules: string[]) => `(${rules.map((rule) => `(${rule})`).join(' || ')})`;

type Module = {
  id: string;
  /** For people who look after the rules. */
  display: string;
  /** The device's tag while the module triggers. */
  audience: string;
  /** One that holds is enough. */
  when: string[];
  /** Tags that go before this one. */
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

import type { RawReference } from '@/fhir';
import { Fact, type RawFact } from './fact';

type DecisionSupportResult = { module: RawReference; triggeredAt?: string };

/** The result of a module as a fact that later modules can read. */
export function importDecisionSupportResult(
  result: DecisionSupportResult,
  subject?: RawReference,
  extra?: object,
): Fact {
  const record: RawFact = {
    source: result.module.reference,
    assertedDate: result.triggeredAt,
    importedDate: new Date().toISOString(),
    subject,
    data: { value: { ...result }, type: 'DecisionSupportModuleResult' },
    ...extra,
  };
  return new Fact(record);
}

import type { FactRecord } from './covidAppState';
import { syncIdsOf } from './syncIdsOf';

/**
 * Leaves out the answers whose sync ids are in `removedAnswers`. They stay stored, but neither
 * pre-fill a questionnaire nor count in rules.
 */
export function withoutRemoved(
  facts: readonly FactRecord[],
  removedAnswers: readonly string[],
): readonly FactRecord[] {
  return facts.filter((fact) => !syncIdsOf(fact).some((id) => removedAnswers.includes(id)));
}

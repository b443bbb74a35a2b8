import type { FactRecord } from './covidAppState';

/** The codes by which a stored answer is matched with the questions of other questionnaires. */
export function syncIdsOf({ syncId }: FactRecord): string[] {
  return Array.isArray(syncId) ? syncId.flatMap((coding) => coding?.code ?? []) : [];
}

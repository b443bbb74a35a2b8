import type { SummaryConfiguration } from '@/fhir';
import type { SymptomRow, SymptomRowMap } from '../symptomRow';

/** Rows outside every section are grouped into one without an id and a name. */
type RowSection = { id?: string; name?: string; rows: SymptomRow[] };

/** The sections that have rows. Rows outside every section show only when no section has any. */
export function groupRows(symptomRows: SymptomRowMap, config?: SummaryConfiguration): RowSection[] {
  const rowsOf = (id?: string) =>
    [...symptomRows.values()].filter(({ summarySectionId }) => summarySectionId === id);
  const sections = (config?.sections ?? [])
    .map(({ id, name }) => ({ id, name, rows: id ? rowsOf(id) : [] }))
    .filter(({ rows }) => rows.length > 0);
  return sections.length > 0 ? sections : [{ rows: rowsOf(undefined) }];
}

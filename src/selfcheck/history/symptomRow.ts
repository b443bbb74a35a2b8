/** The names are the answer codes of the severity questions. */
export const SeverityLevel = { none: 0, mild: 1, moderate: 2, severe: 3 } as const;

export const ReportedTestResult = {
  Positive: 'positive',
  Negative: 'negative',
  Indeterminate: 'indeterminate',
  None: 'none',
} as const;

export const SymptomChartType = {
  /** The axis that all rows share; never the type of a row. */
  dateAxis: 'dateAxis',
  symptomSeverity: 'symptomSeverity',
  /** For rows of temperatures. */
  disjointLine: 'disjointLine',
  booleanOptions: 'booleanOptions',
  /** For rows of reported test results. */
  positiveNegativeIndeterminate: 'positiveNegativeIndeterminate',
} as const;
export type SymptomChartType = keyof typeof SymptomChartType;

/** A severity level, a temperature, whether an option was checked, or a test result's code. */
export type DayValue = number | boolean | string | undefined;

/** Keyed by `dayKey`. A day without an entry has no key. */
export type ValuesByDay = Record<string, DayValue>;

export type SymptomRow = {
  text: string;
  data: ValuesByDay;
  chartType: SymptomChartType;
  linkId?: string;
  /** The unit of the newest answer that has a unit: "C" or "F" for temperatures. */
  unit?: string;
  /** The display text of the answer from which `unit` was taken. */
  display?: string;
  summarySectionId?: string;
  rowId: string;
};

/** Keyed by row id, in the order of the questionnaire. */
export type SymptomRowMap = ReadonlyMap<string, SymptomRow>;

/** Removes the checkbox row of each symptom that also has a severity row. */
export function withoutDuplicateBooleanRows(rows: SymptomRowMap): SymptomRowMap {
  const rated = [...rows.values()].filter(({ chartType }) => chartType === 'symptomSeverity');
  const isDuplicate = ({ chartType, text }: SymptomRow) =>
    chartType === 'booleanOptions' && rated.some((row) => row.text === text);
  return new Map([...rows].filter(([, row]) => !isDuplicate(row)));
}

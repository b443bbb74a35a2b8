/** Where results come from: the individuals, the laboratory partner, the screening consortium. */
export const ResultsSource = {
  INDIVIDUALS: 0,
  CARN_WELL: 1,
  JZC: 2,
  0: 'INDIVIDUALS',
  1: 'CARN_WELL',
  2: 'JZC',
} as const;

/** Filters individuals by their risk status. */
export const StatusFilter = {
  ALL: 'ALL',
  RED: 'RED',
  GREEN: 'GREEN',
  NONE: 'NONE',
  EXPIRED: 'EXPIRED',
} as const;

export const TestKind = { PCR: 'PCR', RAPID: 'RAPID' } as const;

export const ReportState = {
  PRELIMINARY: 'Preliminary',
  CORRECTED: 'Corrected',
  FINAL: 'Final',
} as const;

/**
 * Whether a question allows only future dates, only past ones or both. Questions without a range
 * allow any date.
 */
export const DateOptionRange = {
  FUTURE_ONLY: 'futureonly',
  PAST_ONLY: 'pastonly',
  PAST_AND_FUTURE: 'pastfuture',
} as const;

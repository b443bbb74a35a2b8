/** The times that a question may ask for. Without one it asks for any. */
export const DateOptionRange = {
  FUTURE_ONLY: 'futureonly',
  PAST_ONLY: 'pastonly',
  PAST_AND_FUTURE: 'pastfuture',
} as const;

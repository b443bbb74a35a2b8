const limitInMs = 45_000;

/**
 * Returns a signal that aborts a request after 45 seconds, for requests that the user waits for.
 * The request then fails like one without a network. A retry with the same signal fails at once.
 */
export function startTimeLimit(): AbortSignal {
  // `AbortSignal.timeout` is missing before Safari 16 and Chrome 103.
  const limit = new AbortController();
  setTimeout(() => limit.abort(), limitInMs);
  return limit.signal;
}

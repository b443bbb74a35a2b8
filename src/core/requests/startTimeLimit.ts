const limitInMs = 45_000;

/**
 * Returns a signal for a request that a person waits for. The request then fails, as it does without
 * a network, after 45 seconds in all: an aborted signal also keeps it from being repeated.
 */
export function startTimeLimit(): AbortSignal {
  // `AbortSignal.timeout` is missing before Safari 16 and Chrome 103.
  const limit = new AbortController();
  setTimeout(() => limit.abort(), limitInMs);
  return limit.signal;
}

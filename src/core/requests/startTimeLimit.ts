const limitInMs = 45_000;

/**
 * Returns the signal of a request for which a person waits. It aborts the request, its repetitions
 * included, which then fails as it does without a network.
 */
export function startTimeLimit(): AbortSignal {
  // `AbortSignal.timeout` is missing before Safari 16 and Chrome 103.
  const limit = new AbortController();
  setTimeout(() => limit.abort(), limitInMs);
  return limit.signal;
}

import { delay } from '@/fhir';

export const timeLimitInMs = 45_000;

type TimeLimit = {
  /** Aborts the request. The request then fails like one without a network. */
  signal: AbortSignal;
  /** Stops the timer. Call it when the request has ended. */
  end: () => void;
};

/** Starts the 45 seconds after which a request fails, its repetition included. */
export function startTimeLimit(): TimeLimit {
  // `AbortSignal.timeout` is missing before Safari 16 and Chrome 103.
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), timeLimitInMs);
  return { signal: limit.signal, end: () => clearTimeout(timer) };
}

/** Calls `send` with a signal that aborts after 45 seconds. */
export function withTimeLimit<Result>(
  send: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  const { signal, end } = startTimeLimit();
  return send(signal).finally(end);
}

const failLate = (): never => {
  throw new Error('Still unfinished at the end of its time limit');
};

/**
 * Waits for the work, but at most for the limit, 45 seconds by default. After that it rejects, or
 * resolves with what `whenLate` returns. The work itself goes on.
 */
export function waitWithLimit<Work, Late = never>(
  work: Work,
  limitInMs = timeLimitInMs,
  whenLate: () => Late = failLate,
): Promise<Awaited<Work> | Late> {
  return Promise.race([work, delay(limitInMs).then(whenLate)]);
}

export type Fault = {
  method?: string;
  /** The fault affects every request whose path contains this string. */
  path: string;
  status?: number;
  body?: unknown;
  delayMs?: number;
  /** Closes the connection without an answer. */
  drop?: boolean;
  /** The number of requests that the fault affects; all of them when absent. */
  times?: number;
};

/**
 * Returns the first fault for the request and counts it as used. A fault that is used up leaves the
 * array.
 */
export function takeFault(faults: Fault[], method: string, path: string): Fault | undefined {
  const index = faults.findIndex(
    (fault) => path.includes(fault.path) && (!fault.method || fault.method === method),
  );
  const fault = faults[index];
  if (fault?.times !== undefined) {
    fault.times -= 1;
    if (fault.times <= 0) faults.splice(index, 1);
  }
  return fault;
}

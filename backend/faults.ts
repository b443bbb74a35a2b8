export type Fault = {
  method?: string;
  /** Meets every request whose path contains it. */
  path: string;
  status?: number;
  body?: unknown;
  delayMs?: number;
  /** Closes the connection without an answer. */
  drop?: boolean;
  /** How many requests it meets; all of them when absent. */
  times?: number;
};

/** The first fault that fits, counted down; one that is used up leaves the list. */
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

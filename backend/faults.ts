/** The path of a member leaves out the positions in arrays, such as ["results", "title"]. */
type Replacement = { member: readonly string[]; by: unknown };

export type Fault = {
  method?: string;
  /** The fault affects every request whose path contains this string. */
  path: string;
  status?: number;
  body?: unknown;
  /** Sends the real answer, but with another value for one of its members. */
  replaced?: Replacement;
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

/**
 * Returns a copy of the JSON with another value for the member. In an array, the path continues in
 * every item, unless it names a position.
 */
export function replaceMember(json: unknown, { member, by }: Replacement): unknown {
  const [name, ...rest] = member;
  if (name === undefined) return by;
  if (typeof json !== 'object' || json === null) return json;
  if (Object.hasOwn(json, name)) {
    const copy = Array.isArray(json) ? [...json] : { ...json };
    Reflect.set(copy, name, replaceMember(Reflect.get(json, name), { member: rest, by }));
    return copy;
  }
  return Array.isArray(json) ? json.map((item) => replaceMember(item, { member, by })) : json;
}

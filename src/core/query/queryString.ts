import type { QueryParameter, QueryParameters } from './resourceDefinition';

type Text = string | null;
type SingleValues = Record<string, Text>;
type ListedValues = Record<string, Text | Text[]>;

const encode = (text: string) =>
  encodeURIComponent(text).replace(
    /[!'()*]/g,
    (mark) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`,
  );

function decode(text: string): string {
  const spaced = text.replaceAll('+', ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    // URLs get mistyped and truncated: keep a malformed value undecoded.
    return spaced;
  }
}

function pairs([name, value]: [string, QueryParameters[string]]): string[] {
  const values = Array.isArray(value) ? (value as readonly QueryParameter[]) : [value];
  return values
    .filter((entry) => entry !== undefined)
    .map((entry) => (entry === null ? encode(name) : `${encode(name)}=${encode(String(entry))}`));
}

/**
 * Sorts by name, so that equal parameters always give the same string. `null` writes the bare
 * name, `undefined` is omitted, and an array repeats the name.
 */
export function stringifyQuery(parameters: QueryParameters): string {
  const names = Object.keys(parameters).sort();
  return names.flatMap((name) => pairs([name, parameters[name]])).join('&');
}

function parseLists(query: string): Record<string, Text[]> {
  // An object without a prototype, in which even "__proto__" is an ordinary key.
  const lists: Record<string, Text[]> = Object.create(null);
  for (const part of query.replace(/^[?#]/, '').split('&')) {
    if (!part) continue;
    const [, name = '', value] = /^([^=]*)(?:=(.*))?$/s.exec(part) ?? [];
    const key = decode(name);
    lists[key] = [...(lists[key] ?? []), value === undefined ? null : decode(value)];
  }
  return lists;
}

/** Returns the first value of a repeated name, or with `keepLists` an array of all its values. */
export function parseQuery(query: string, options?: { keepLists?: false }): SingleValues;
export function parseQuery(query: string, options: { keepLists: true }): ListedValues;
export function parseQuery(query: string, { keepLists = false } = {}): ListedValues {
  const parameters: ListedValues = Object.create(null);
  for (const [name, list] of Object.entries(parseLists(query))) {
    const [first = null] = list;
    parameters[name] = keepLists && list.length > 1 ? list : first;
  }
  return parameters;
}

/** Merges values into a query string (default: the current URL's); `undefined` removes a name. */
export function mergeQuery(changes: QueryParameters, query = window.location.search): string {
  return stringifyQuery({ ...parseQuery(query, { keepLists: true }), ...changes });
}

export function omitQuery(names: string | readonly string[], query?: string): string {
  return mergeQuery(Object.fromEntries([names].flat().map((name) => [name, undefined])), query);
}

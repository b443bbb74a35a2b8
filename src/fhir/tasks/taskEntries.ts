import { getCFC } from '../base/codeableConcept';
import type { RawCoding, RawValues } from '../base/raw';
import { readValue } from '../base/readValue';
import { fhirLogger } from './fhirLogger';
import type { TaskEntry } from './rawTask';

type Code = string | RawCoding;
type Entries = readonly TaskEntry[] | null | undefined;

// Path to the code that identifies an input or output.
export const CODE_PATH = ['type', 'coding', '0', 'code'] as const;

// An entry without a code never matches, not even when `code` is undefined.
function hasCode(code: Code | undefined): (entry: TaskEntry) => boolean {
  const wanted = typeof code === 'object' ? code.code : code;
  return ({ type }) => Boolean(wanted) && getCFC(type) === wanted;
}

export function getValue<T = unknown>(entry: TaskEntry | null | undefined): T | null {
  const keys = Object.keys(entry ?? {}).filter((key) => key.startsWith('value'));
  if (keys.length > 1) {
    fhirLogger.warn(`Found multiple values for task input/output: ${keys.join(',')}`);
  }
  return readValue<T>(entry) ?? null;
}

export function getIOForCode<T = unknown>(entries: Entries, code: Code): T | null {
  return getValue<T>(entries?.find(hasCode(code)));
}

export function getIOsForCode<T = unknown>(entries: Entries, code: Code): T[] {
  const values = entries?.filter(hasCode(code)).map((entry) => getValue<T>(entry));
  return values?.filter((value) => value !== null) ?? [];
}

export function findIndexForCode<F>(entries: Entries, code: Code | undefined, fallback: F) {
  const position = entries?.findIndex(hasCode(code)) ?? -1;
  return position < 0 ? fallback : position;
}

export function buildIOForCode(code: Code, fields: Partial<RawValues>): TaskEntry {
  return { ...fields, type: { coding: [typeof code === 'string' ? { code } : code] } };
}

export function appendParameterToCode<C extends RawCoding>(coding: C, parameter: string): C {
  return { ...coding, code: `${coding.code}.${parameter}` };
}

/** Replaces the first entry with the same code, or appends the new one. */
export function putEntry(entries: TaskEntry[], entry: TaskEntry): void {
  entries[findIndexForCode(entries, getCFC(entry.type), entries.length)] = entry;
}

/** Removes the base entries whose codes are overridden, then appends the overrides. */
export function mergeEntries(base: Entries, overrides: Entries): TaskEntry[] {
  const kept = base?.filter(({ type }) => !overrides?.some(hasCode(getCFC(type))));
  return [...(kept ?? []), ...(overrides ?? [])];
}

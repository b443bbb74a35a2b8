import { isJsonObject, type JsonObject } from '@/vocabulary';
import type { UserProfile } from '../appState';

const isString = (value: unknown) => typeof value === 'string';
const isArrayOf = (isItem: (item: unknown) => boolean) => (value: unknown) =>
  Array.isArray(value) && value.every(isItem);
const isReference = (value: unknown) => isJsonObject(value) && isString(value.reference ?? '');

const shapes = {
  userId: isString,
  email: isString,
  roles: isArrayOf(isString),
  profiles: isArrayOf(isJsonObject),
  tours: isArrayOf(isJsonObject),
  organizations: isArrayOf(isReference),
  workflowRoles: isArrayOf(isJsonObject),
  orgWorkflowRoles: isJsonObject,
  organizationPreferences: isJsonObject,
};

/** The fields with an entry for each organisation. A faulty entry is left out. */
const entryShapes = {
  orgWorkflowRoles: isArrayOf(isJsonObject),
  organizationPreferences: isJsonObject,
};

/**
 * Returns undefined if a field has the wrong type, or if none of the known fields is present, as in
 * a maintenance notice. A field that is null counts as missing.
 */
export function parseProfile(reply: unknown): UserProfile | undefined {
  if (!isJsonObject(reply)) return undefined;
  const profile = Object.fromEntries(Object.entries(reply).filter(([, value]) => value !== null));
  const known = Object.entries(shapes).filter(([member]) => member in profile);
  const hasShape = known.length > 0 && known.every(([member, fits]) => fits(profile[member]));
  if (!hasShape) return undefined;

  for (const [member, fits] of Object.entries(entryShapes)) {
    if (!(member in profile)) continue;
    const entries = Object.entries(profile[member] as JsonObject);
    profile[member] = Object.fromEntries(entries.filter(([, entry]) => fits(entry)));
  }
  return profile;
}

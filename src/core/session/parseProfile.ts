import { isJsonObject } from '@/vocabulary';
import type { UserProfile } from '../appState';

const isString = (value: unknown) => typeof value === 'string';
const isArrayOf = (isItem: (item: unknown) => boolean) => (value: unknown) =>
  Array.isArray(value) && value.every(isItem);

const shapes = {
  userId: isString,
  email: isString,
  roles: isArrayOf(isString),
  profiles: isArrayOf(isJsonObject),
  tours: isArrayOf(isJsonObject),
  organizations: isArrayOf(isJsonObject),
  workflowRoles: isArrayOf(isJsonObject),
  orgWorkflowRoles: isJsonObject,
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
  return hasShape ? profile : undefined;
}

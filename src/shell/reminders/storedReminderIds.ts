/*
 * Keeps one storage entry per resource with its notification ids joined by commas, so they survive
 * a restart of the app. The key is built from the resource's reference and can be turned back into
 * it, which lets the entries themselves serve as the list of resources.
 */
import { nativeBridge } from '@/core/native';
import { Reference } from '@/fhir';

const keyPrefix = 'reminder-ids-';

const storage = () => nativeBridge.getPlugin('Storage');

/**
 * For "MedicationRequest/12" the key is "reminder-ids-MedicationRequest-12".
 */
function keyOf(resourceUri: string): string {
  return `${keyPrefix}${Reference.getResourceType(resourceUri)}-${Reference.getReferenceId(resourceUri)}`;
}

async function allKeys(): Promise<string[]> {
  const { keys } = await storage().keys();
  return keys.filter((key) => key.startsWith(keyPrefix));
}

async function readIds(key: string): Promise<string[]> {
  const { value } = await storage().get({ key });
  // Splitting an empty text would give one blank id, which `readTakenIds` would turn into 0.
  return value ? value.split(',') : [];
}

/** Stores on the device which notification ids were last scheduled for each resource. */
export const storedReminderIds = {
  /** Returns the references of the resources that have an entry and are not listed. */
  async resourcesExcept(resourceUris: readonly string[]): Promise<string[]> {
    const keptKeys = resourceUris.map(keyOf);
    const otherKeys = (await allKeys()).filter((key) => !keptKeys.includes(key));
    // Replaces just the first hyphen, so an id such as "a-1" keeps its own.
    return otherKeys.map((key) => key.slice(keyPrefix.length).replace('-', '/'));
  },
  read: (resourceUri: string) => readIds(keyOf(resourceUri)),
  readAll: async () => (await Promise.all((await allKeys()).map(readIds))).flat(),
  write: (resourceUri: string, ids: readonly string[]) =>
    storage().set({ key: keyOf(resourceUri), value: ids.join(',') }),
  remove: (resourceUri: string) => storage().remove({ key: keyOf(resourceUri) }),
  removeAll: async () => Promise.all((await allKeys()).map((key) => storage().remove({ key }))),
};

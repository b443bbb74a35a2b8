import { Extension, type RawExtension, type RawQuestionnaireItem, type RawValues } from '@/fhir';

/** Finds an extension of the item itself and ignores those nested in other extensions. */
export function ownExtension(item: RawQuestionnaireItem, url: string): RawExtension | undefined {
  return item.extension?.find((extension) => extension.url === url);
}

function store<K extends keyof RawValues>(
  item: RawQuestionnaireItem,
  url: string,
  key: K,
  value: RawValues[K] | undefined,
): void {
  if (value || value === 0) Extension.setExtension(item, { url, [key]: value });
  else Extension.removeExtension(item, url);
}

/** Property in an extension of the item itself. Setting undefined, false or '' removes it. */
export function itemProperty<K extends keyof RawValues>(url: string, key: K) {
  return {
    read: (item: RawQuestionnaireItem) => ownExtension(item, url)?.[key],
    write: (item: RawQuestionnaireItem, value: RawValues[K] | undefined) =>
      store(item, url, key, value),
  };
}

/** Property for a string, which older questionnaires store as the text of a concept. */
export function textProperty(url: string) {
  return {
    ...itemProperty(url, 'valueString'),
    read: (item: RawQuestionnaireItem) => {
      const extension = ownExtension(item, url);
      return extension?.valueCodableConcept?.text || extension?.valueString;
    },
  };
}

/** Property for an array of link ids, which are stored as a comma-separated string. */
export function linkIdsProperty(url: string) {
  return {
    read: (item: RawQuestionnaireItem) => {
      const linkIds = ownExtension(item, url)?.valueString;
      return linkIds ? linkIds.split(',') : undefined;
    },
    write: (item: RawQuestionnaireItem, linkIds: readonly string[] | undefined) =>
      store(item, url, 'valueString', linkIds?.join(',')),
  };
}

import type { Fact } from './fact';

const isText = (value: unknown) => typeof value === 'string';
const isList = (value: unknown) => Array.isArray(value) && value.every(Boolean);

const forms = {
  source: isText,
  linkId: isText,
  assertedDate: isText,
  importedDate: isText,
  syncId: isList,
  snomed: isList,
  snomedGroup: isList,
  pellCode: isList,
  pellGroup: isList,
};

const fields = Object.entries(forms) as [keyof typeof forms, (value: unknown) => boolean][];

/** What facts are found by has its form. Stored ones may come from an older version of the app. */
export function isReadableFact({ resource }: Fact): boolean {
  return fields.every(([field, hasForm]) => {
    const value = resource[field];
    return value === undefined || value === null || hasForm(value);
  });
}

import { Fact, type StoredFact } from './fact';
import { factsLogger } from './factsLogger';

const isText = (value: unknown) => typeof value === 'string';
const isList = (value: unknown) => Array.isArray(value) && value.every(Boolean);

// Checks of the fields by which facts are searched or sorted.
const forms = Object.entries({
  source: isText,
  linkId: isText,
  assertedDate: isText,
  importedDate: isText,
  syncId: isList,
  snomed: isList,
  snomedGroup: isList,
  pellCode: isList,
  pellGroup: isList,
});

/** Leaves out what cannot be read: stored facts may come from an older version of the app. */
export function readFacts(facts: Iterable<Fact | StoredFact>): Fact[] {
  const all = Array.from(facts, (fact) => (fact instanceof Fact ? fact : new Fact(fact)));
  const readable = all.filter(isReadable);
  const skipped = all.length - readable.length;
  if (skipped > 0) factsLogger.warn(`Skipped ${skipped} facts that cannot be read`);
  return readable;
}

function isReadable({ resource }: Fact): boolean {
  const record: StoredFact = resource;
  return forms.every(([field, hasForm]) => {
    const value = record[field];
    return value === undefined || value === null || hasForm(value);
  });
}

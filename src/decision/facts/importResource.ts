/*
 * Turns one Patient or RelatedPerson into facts: the resource is split into entries, and an entry
 * becomes a fact if a row of `IMPORTABLE_TYPES` matches it. The row supplies the codes and ids,
 * its converter makes the data, and the source, subject and dates are shared by the facts of one
 * call. A converter that throws costs only its own fact.
 */
import {
  HumanName,
  type RawExtension,
  type RawHumanName,
  type RawIdentifier,
  type RawReference,
  type RawResource,
  Reference,
  Resource,
} from '@/fhir';
import { Fact, type RawFact } from './fact';
import { IMPORTABLE_TYPES } from './importableTypes';
import { readOrSkip } from './readOrSkip';

type Person = RawResource & { name?: RawHumanName[]; patient?: RawReference };
type Entry = { field: string; content: unknown; system?: string };

/** Returns a fact for each field of a Patient or RelatedPerson that rules can read. */
export function importResource(resource: Person | Resource): Fact[] {
  // Unwraps a `Resource` to its raw record, because the split below goes by the record's own keys.
  const person: Person = resource instanceof Resource ? resource.resource : resource;
  const now = new Date().toISOString();
  const shared: RawFact = {
    source: Reference.getReferenceUriString(person),
    subject: findSubject(person),
    assertedDate: now,
    importedDate: now,
    pellCode: [],
  };
  return splitIntoEntries(person).flatMap(({ field, content, system }) => {
    // The comparison of `system` is strict. An identifier of an unlisted system finds no row,
    // while a field such as `gender` has no system and matches a row that has none either.
    const row = IMPORTABLE_TYPES.find(
      (type) =>
        type.type === field && type.resourceType === person.resourceType && type.system === system,
    );
    if (!row || !content) return [];
    const { description, snomed, linkId, syncId, transform } = row;
    return readOrSkip(field, () => {
      const data = transform.in(content as never);
      return new Fact({ ...shared, description, snomed, linkId, syncId, data });
    });
  });
}

function findSubject(person: Person): RawReference | undefined {
  // Facts from a RelatedPerson are about the patient it belongs to, though their source is the
  // RelatedPerson.
  if (person.resourceType === 'RelatedPerson') return person.patient;
  if (person.resourceType !== 'Patient') return undefined;
  return { reference: `Patient/${person.id}`, display: HumanName.getDisplay(person.name) };
}

/** Returns one entry for each field, but `identifier` and `extension` give one for each element. */
function splitIntoEntries(person: Person): Entry[] {
  return Object.entries(person).flatMap(([field, content]): Entry[] => {
    switch (field) {
      case 'identifier':
        return (content as RawIdentifier[]).map((identifier) => ({
          field,
          content: identifier,
          system: identifier.system,
        }));
      case 'extension':
        return (content as RawExtension[]).map((extension) => ({
          field,
          content: extension,
          system: extension.url,
        }));
      default:
        return [{ field, content }];
    }
  });
}

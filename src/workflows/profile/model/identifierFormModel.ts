import { Identifier, type RawIdentifier, replaceEntry } from '@/fhir';
import {
  buildPhnIdentifier,
  type HealthCardFieldValue,
  parsePhnIdentifier,
} from '../../demographics/identifierFields';

export type IdentifierValues = {
  phn?: HealthCardFieldValue;
  mrn?: string;
  employeeId?: string;
  universityOfQuellwoodIdentifier?: string;
};

const systems = {
  phn: Identifier.phnIdentifier.system,
  mrn: Identifier.hospitalPatientIdentifier.system,
  employeeId: Identifier.employeeId.system,
  universityOfQuellwoodIdentifier: Identifier.universityOfQuellwoodIdentifier.system,
};

type Key = keyof typeof systems;
const keys = Object.keys(systems) as Key[];

function fromFhir(identifiers: readonly RawIdentifier[] = []): IdentifierValues {
  const read = (key: Key) => {
    const found = identifiers.find(({ system }) => system === systems[key]);
    return key === 'phn' ? found && parsePhnIdentifier(found) : found?.value;
  };
  return Object.fromEntries(keys.map((key) => [key, read(key)]));
}

function storedText(values: IdentifierValues, key: Key): string | undefined {
  return (key === 'phn' ? buildPhnIdentifier(values.phn ?? {})?.value : values[key]) || undefined;
}

/**
 * Returns the `stored` identifiers, updated with the form fields that the person has changed. A
 * field that the form does not show has no value; an emptied one has an empty text.
 */
function toFhir(values: IdentifierValues = {}, stored: RawIdentifier[] = []): RawIdentifier[] {
  const before = fromFhir(stored);
  return keys
    .filter((key) => values[key] !== undefined)
    .filter((key) => storedText(values, key) !== storedText(before, key))
    .reduce((identifiers, key) => {
      const [system, value] = [systems[key], storedText(values, key)];
      return replaceEntry(
        identifiers,
        (one) => one.system === system,
        (shown) => (value ? { ...shown, system, value } : undefined),
      );
    }, stored);
}

export const IdentifierFormModel = {
  /** The fields' paths inside the identifier fieldset. */
  idModels: Object.fromEntries(keys.map((key) => [key, `.${key}`])) as Record<Key, string>,
  fromFhir,
  toFhir,
};

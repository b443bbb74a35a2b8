import { Map as ImmutableMap } from 'immutable';
import { isDeepEqual, type RawAddress, type RawPatient } from '@/fhir';
import { isCurrentAddress, isMailingAddress, modelFields } from './modelFields';

export type PatientModel = ImmutableMap<string, unknown>;

/**
 * Key under which the model keeps the original Patient, to find out what the person has changed.
 */
const storedKey = 'stored';

function fromFhir(patient: RawPatient, withMiddleName = true): PatientModel {
  const values = Object.entries(modelFields).map(([key, field]) => [
    key,
    field.read(patient, withMiddleName),
  ]);
  return ImmutableMap<string, unknown>({
    ...patient,
    ...Object.fromEntries(values),
    [storedKey]: patient,
  });
}

/** If there is only a current or only a mailing address, adds a copy of it as the other one. */
function mirrored(addresses: RawAddress[] = []): RawAddress[] {
  const current = addresses.find(isCurrentAddress);
  const mailing = addresses.find(isMailingAddress);
  if (current && !mailing) return [...addresses, { ...current, type: 'postal' }];
  if (mailing && !current) return [...addresses, { ...mailing, type: undefined }];
  return addresses;
}

/**
 * Returns the stored Patient with the person's changes. An emptied field is `undefined`, so that it
 * also replaces the old value when the result is merged into a Patient.
 */
function toFhir(model?: PatientModel | null, mirrorsAddress = false): RawPatient | undefined {
  if (!model || model.isEmpty()) return undefined;
  const values = model.toJS();
  const stored: RawPatient = values[storedKey] ?? {};
  const unedited = model.deleteAll([storedKey, ...Object.keys(modelFields)]).toJS();

  let patient: RawPatient = { ...stored, ...unedited, resourceType: 'Patient' };
  for (const [key, field] of Object.entries(modelFields)) {
    const written = field.write(patient, values[key] ?? undefined);
    const isChanged = !isDeepEqual(written, field.write(patient, field.read(stored)));
    if (isChanged) patient = { ...patient, ...written };
  }
  if (mirrorsAddress) patient.address = mirrored(patient.address);

  // FHIR has no empty arrays.
  const isEmptyArray = (value: unknown) => Array.isArray(value) && value.length === 0;
  return Object.fromEntries(
    Object.entries(patient).map(([key, value]) => [key, isEmptyArray(value) ? undefined : value]),
  );
}

/** Converts between a Patient and what the profile form edits. */
export const PatientFormModel = { fromFhir, toFhir };

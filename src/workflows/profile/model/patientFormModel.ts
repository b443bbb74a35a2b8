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

/** FHIR has no empty arrays. */
function withoutEmptyArrays(patient: RawPatient): RawPatient {
  const isEmptyArray = (value: unknown) => Array.isArray(value) && value.length === 0;
  return Object.fromEntries(
    Object.entries(patient).map(([key, value]) => [key, isEmptyArray(value) ? undefined : value]),
  );
}

/**
 * Writes only those fields that the person has changed in the form. `patient` may be another one
 * than the form was filled from. An emptied field becomes `undefined`.
 */
function applyChanges(model: PatientModel, patient: RawPatient): RawPatient {
  const values = model.toJS();
  const stored: RawPatient = values[storedKey] ?? {};
  let changed = patient;
  for (const [key, field] of Object.entries(modelFields)) {
    const written = field.write(changed, values[key] ?? undefined);
    const isChanged = !isDeepEqual(written, field.write(changed, field.read(stored)));
    if (isChanged) changed = { ...changed, ...written };
  }
  return withoutEmptyArrays(changed);
}

/**
 * Returns the stored Patient with the person's changes. An emptied field is `undefined`, so that it
 * also replaces the old value when the result is merged into a Patient.
 */
function toFhir(model?: PatientModel | null, mirrorsAddress = false): RawPatient | undefined {
  if (!model || model.isEmpty()) return undefined;
  const stored: RawPatient = model.toJS()[storedKey] ?? {};
  const unedited = model.deleteAll([storedKey, ...Object.keys(modelFields)]).toJS();
  const patient = applyChanges(model, { ...stored, ...unedited, resourceType: 'Patient' });
  return mirrorsAddress
    ? withoutEmptyArrays({ ...patient, address: mirrored(patient.address) })
    : patient;
}

/** Converts between a Patient and what the profile form edits. */
export const PatientFormModel = { fromFhir, applyChanges, toFhir };

/*
 * Wraps a raw MedicationAdministration resource so that callers use request, status and subject as
 * plain properties. The scheduled time is not a field of the raw type but an extension, which
 * scheduledDateTime finds by its URL and keeps as a valueDateTime. URLs and status strings are
 * part of the stored data, so a changed value no longer matches existing resources.
 */
import type { ValueOf } from '@/vocabulary';
import { extensionProperty } from '../base/properties';
import type { RawReference, RawResource } from '../base/raw';
import { DomainResource } from '../base/resource';
import { MODEL_URL_BASE } from '../base/urls';
import { withProperties } from '../base/withProperties';

export const MEDICATION_ADMINISTRATION_SCHEDULED_DATE_TIME_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/MedicationAdministrationScheduledDateTime`;
export const MEDICATION_ADMINISTRATION_TAKEN_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/MedicationAdministrationTaken`;
export const MEDICATION_ADMINISTRATION_RECORDED_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/MedicationAdministrationRecorded`;
export const MEDICATION_ADMINISTRATION_ASNEEDED_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/MedicationAdministrationAsNeeded`;

/**
 * `as const` keeps the literal strings. Without it the type below would widen to string and accept
 * a misspelt status.
 */
export const MedicationAdministrationStatus = {
  inProgress: 'in-progress',
  onHold: 'on-hold',
  completed: 'completed',
  enteredInError: 'entered-in-error',
  stopped: 'stopped',
  unknown: 'unknown',
  notDone: 'not-done',
} as const;
export type MedicationAdministrationStatus = ValueOf<typeof MedicationAdministrationStatus>;

export type RawMedicationAdministration = RawResource & {
  /**
   * Not narrowed to the list above, so an unexpected stored status still fits the type.
   */
  status?: string;
  subject?: RawReference;
  request?: RawReference;
};

/** One dose of a prescription. */
export class MedicationAdministration extends withProperties(
  DomainResource<RawMedicationAdministration>,
  ['request', 'status', 'subject'],
  {
    scheduledDateTime: extensionProperty(
      MEDICATION_ADMINISTRATION_SCHEDULED_DATE_TIME_EXT_URL,
      'valueDateTime',
    ),
  },
) {
  static readonly resourceType = 'MedicationAdministration';
}

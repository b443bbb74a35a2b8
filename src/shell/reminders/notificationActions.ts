import type { RawMedicationRequest, RawPatient } from '@/fhir';

/** Dispatch this action only after the profile of the newly signed-in user is in the store. */
export function scheduleNotificationsOnLogin() {
  return { type: 'app/notifications/scheduleNotificationsOnLogin' } as const;
}

export function scheduleForResource(dates: readonly Date[], resource: RawMedicationRequest) {
  return { type: 'app/notifications/scheduleForResource', dates, resource } as const;
}

export function scheduleSnooze(date: Date, patient: RawPatient, carePlanId: string) {
  return { type: 'app/notifications/scheduleSnooze', date, patient, carePlanId } as const;
}

export function cancelForResourceUri(resourceUri: string) {
  return { type: 'app/notifications/cancelForResourceUri', resourceUri } as const;
}

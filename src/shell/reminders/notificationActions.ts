/** Answered by the reminder sagas of the session. */
export function scheduleNotificationsOnLogin() {
  return { type: 'app/notifications/scheduleNotificationsOnLogin' } as const;
}

export function scheduleForResource(dates: readonly Date[], resource: unknown) {
  return { type: 'app/notifications/scheduleForResource', dates, resource } as const;
}

export function scheduleSnooze(date: Date, patient: unknown, carePlanId: string) {
  return { type: 'app/notifications/scheduleSnooze', date, patient, carePlanId } as const;
}

export function cancelForResourceUri(resourceUri: string) {
  return { type: 'app/notifications/cancelForResourceUri', resourceUri } as const;
}

import { newId } from '@/vocabulary';
import type {
  AppConfig,
  Audience,
  ContentStatus,
  DeviceGeolocation,
  FactRecord,
  FeedItemMeta,
  LaterResults,
  NotificationSettings,
  OrganizationRegistration,
  RedCheckIn,
  ScoredTags,
} from './covidAppState';

export function appStarted() {
  return { type: 'omv/appStarted' } as const;
}

export function setAppUpdateAvailable(appUpdateAvailable: boolean) {
  return { type: 'omv/setAppUpdateAvailable', appUpdateAvailable } as const;
}

export function setAppUpdateDismissed(appUpdateDismissed: boolean) {
  return { type: 'omv/setAppUpdateDismissed', appUpdateDismissed } as const;
}

export function loadAppConfig(locale: string) {
  return { type: 'omv/loadAppConfig', locale } as const;
}

export function setAppConfig(appConfig: AppConfig) {
  return { type: 'omv/setAppConfig', appConfig } as const;
}

export function setContentStatus(status: ContentStatus) {
  return { type: 'omv/setContentStatus', status } as const;
}

export function setBetaContentTester(isBetaContentTester: boolean) {
  return { type: 'omv/setBetaContentTester', isBetaContentTester } as const;
}

/** Merges the given fields into the stored settings. */
export function setNotificationSettings(notificationSettings: Partial<NotificationSettings>) {
  return { type: 'omv/setNotificationSettings', notificationSettings } as const;
}

export function setDeviceToken(deviceToken: string) {
  return { type: 'omv/setDeviceToken', deviceToken } as const;
}

export function setAudience(audience: Audience) {
  return { type: 'omv/setAudience', audience } as const;
}

/** Replaces all tags that begin with `prefix` with the given ones. */
export function replaceAudiencePrefix(prefix: string, audience: Audience) {
  return { type: 'omv/replaceAudiencePrefix', prefix, audience } as const;
}

export function setProvince(province: string) {
  return { type: 'omv/setProvince', province } as const;
}

export function setPostalCode(postalCode: string | null) {
  return { type: 'omv/setPostalCode', postalCode } as const;
}

export function setGeolocation(geolocation: DeviceGeolocation | null) {
  return { type: 'omv/setGeolocation', geolocation } as const;
}

export function setLocationRequested(locationRequested: boolean) {
  return { type: 'omv/setLocationRequested', locationRequested } as const;
}

export function setDeviceLocationSetting(deviceLocationSetting: boolean) {
  return { type: 'omv/setDeviceLocationSetting', deviceLocationSetting } as const;
}

/** Sends the current data of the device to the back end. */
export function saveDeviceInfo() {
  return { type: 'omv/saveDeviceInfo', req: newId() } as const;
}

export function saveDeviceInfoSucceeded(req: string, audience: Audience | null) {
  return { type: 'omv/saveDeviceInfoSucceeded', req, audience } as const;
}

export function saveDeviceInfoFailed(req: string, error: unknown) {
  return { type: 'omv/saveDeviceInfoFailed', req, error } as const;
}

/** For a submit: overwrites the time, even if the stored one is later because of a wrong clock. */
export function setLastSelfCheckDateTime(dateTime: string) {
  return { type: 'omv/setLastSelfCheckDateTime', dateTime } as const;
}

/** For restored self-checks: only moves the time forward, and never into the future. */
export function raiseLastSelfCheckDateTime(times: readonly (string | undefined)[]) {
  return { type: 'omv/raiseLastSelfCheckDateTime', times } as const;
}

export function setLastStatusCheckInDateTime(lastStatusCheckInDateTime: string) {
  return { type: 'omv/setLastStatusCheckInDateTime', lastStatusCheckInDateTime } as const;
}

export function setAdviceDateTime(lastSelfAssessmentDateTime: string) {
  return { type: 'omv/setAdviceDateTime', lastSelfAssessmentDateTime } as const;
}

/** Brings back a check-in from before the account signed out on this device. */
export function redCheckInRecalled(redCheckIn: RedCheckIn) {
  return { type: 'omv/redCheckInRecalled', redCheckIn } as const;
}

export function forgetOrganizationWindows() {
  return { type: 'omv/forgetOrganizationWindows' } as const;
}

const noTags: ScoredTags = { removed: [], added: [], isScored: true };

/** Records the order of the submits, before anything is waited for. */
export function responseSubmitted(responseReference: string) {
  return { type: 'omv/responseSubmitted', responseReference } as const;
}

/**
 * Records the result of a submit. `date` is the time of the submit. With `incognito` the answers
 * were for somebody else: they don't count for the user's history, and the user's tags stay as they
 * are.
 */
export function actionCompleted(
  code: string,
  responseReference: string,
  {
    date = new Date().toISOString(),
    incognito = false,
    tags = noTags,
    later = {},
  }: { date?: string; incognito?: boolean; tags?: ScoredTags; later?: LaterResults } = {},
) {
  return {
    type: 'omv/actionCompleted',
    code,
    responseReference,
    date,
    incognito,
    tags,
    later,
  } as const;
}

export function clearAppStartedFromClose() {
  return { type: 'omv/clearAppStartedFromClose' } as const;
}

export function setAskShareLocation(askShareLocation: boolean) {
  return { type: 'omv/setAskShareLocation', askShareLocation } as const;
}

export function setUserHasHealthProfile(userHasHealthProfile: boolean) {
  return { type: 'omv/setUserHasHealthProfile', userHasHealthProfile } as const;
}

export function setLike(reference: string, like: boolean) {
  return { type: 'omv/setLike', reference, like } as const;
}

export function setOrganizationRegistrations(
  organizationRegistrations: readonly OrganizationRegistration[],
) {
  return {
    type: 'omv/setOrganizationRegistrations',
    organizationRegistrations,
  } as const;
}

export function setOrganizationRegistrationObservations(
  organizationReferenceId: string,
  observations: readonly unknown[],
) {
  return {
    type: 'omv/setOrganizationRegistrationObservations',
    organizationReferenceId,
    observations,
  } as const;
}

export function addOrganizationRegistration(organizationRegistration: OrganizationRegistration) {
  return { type: 'omv/addOrganizationRegistration', organizationRegistration } as const;
}

export function removeOrganizationRegistration(organizationReferenceId: string) {
  return { type: 'omv/removeOrganizationRegistration', organizationReferenceId } as const;
}

export function setFacts(facts: readonly FactRecord[]) {
  return { type: 'omv/setFacts', facts } as const;
}

/** Records which answers, by their sync ids, a submit has given or removed. */
export function answersSubmitted(answers: {
  given: readonly string[];
  removed: readonly string[];
}) {
  return { type: 'omv/answersSubmitted', ...answers } as const;
}

/** Merges the given fields, such as `archived`, into the stored fields of each feed item. */
export function updateFeedItemMeta(feedItemMeta: FeedItemMeta) {
  return { type: 'omv/updateFeedItemMeta', feedItemMeta } as const;
}

export function archiveFeedItem(guid: string) {
  return updateFeedItemMeta({ [guid]: { archived: true } });
}

export function restoreFeedItem(guid: string) {
  return updateFeedItemMeta({ [guid]: { archived: false } });
}

export function setAppVisitNum(appVisitNum: number) {
  return { type: 'omv/setAppVisitNum', appVisitNum } as const;
}

export function setOnboarded(onboarded: boolean) {
  return { type: 'omv/setOnboarded', onboarded } as const;
}

export function setSkipRiskStatusOnboard(skipRiskStatusOnboard: boolean) {
  return { type: 'omv/setSkipRiskStatusOnboard', skipRiskStatusOnboard } as const;
}

export function setSuppressEmailVerification(date: string) {
  return { type: 'omv/setSuppressEmailVerification', date } as const;
}

/** Resets the slice `omv`, signs the user out and cancels the reminders. */
export function resetAppState() {
  return { type: 'omv/resetAppState' } as const;
}

/** Resets the slice `omv` without a sign-out, when another account signs in on the device. */
export function clearAppState() {
  return { type: 'omv/clearAppState' } as const;
}

/** Forgets the result of a check for somebody else. */
export function forgetIncognitoResult() {
  return { type: 'omv/forgetIncognitoResult' } as const;
}

/** The slice `unread` handles this action and the next two, not the slice `omv`. */
export function markFeedItemUnread(guid: string) {
  return { type: 'markFeedItemUnread', guid } as const;
}
export function markFeedItemRead(guid: string) {
  return { type: 'markFeedItemRead', guid } as const;
}

/** Removes the marks at a sign-out, because the next person must not overlook a notice. */
export function forgetOpenedFeedItems() {
  return { type: 'forgetOpenedFeedItems' } as const;
}

import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { AppConfigOMVFeature, regions, selfCheckConstants } from '@/vocabulary';
import { type CovidAppState, NotificationPermission, type RedCheckIn } from './covidAppState';
import { redCheckInOf } from './redCheckIn';
import { withoutRemoved } from './withoutRemoved';

function select<Field extends keyof CovidAppState>(field: Field) {
  return (root: RootState): CovidAppState[Field] => root.get('omv')[field];
}

export const selectAudience = select('audience');
export const selectProvince = select('province');
export const selectPostalCode = select('postalCode');
export const selectGeolocation = select('geolocation');
export const selectDeviceLocationSetting = select('deviceLocationSetting');
export const selectLocationRequested = select('locationRequested');
export const selectAskShareLocation = select('askShareLocation');
export const selectContentStatus = select('contentStatus');
export const selectIsBetaContentTester = select('isBetaContentTester');
export const selectIsLanguageSet = select('isLanguageSet');
export const selectIsProvinceSet = select('isProvinceSet');
export const selectOnboarded = select('onboarded');
export const selectAppVisitNum = select('appVisitNum');
export const selectIsAppUpdateAvailable = select('appUpdateAvailable');
export const selectIsAppUpdateDismissed = select('appUpdateDismissed');
export const selectAppStartedFromClose = select('appStartedFromClose');
export const selectNotificationSettings = select('notificationSettings');
export const selectFeedItemMeta = select('feedItemMeta');
export const selectLikes = select('likes');
export const selectAppFacts = select('facts');
export const selectRemovedAnswers = select('removedAnswers');
export const selectLastSelfCheckDateTime = select('lastSelfCheckDateTime');
export const selectAdviceDateTime = select('lastSelfAssessmentDateTime');
export const selectLastStatusCheckInDateTime = select('lastStatusCheckInDateTime');
export const selectStartedDateTime = select('startedDateTime');
export const selectSkipRiskStatusOnboard = select('skipRiskStatusOnboard');
export const selectSuppressEmailVerification = select('suppressEmailVerification');
export const selectUserHasHealthProfile = select('userHasHealthProfile');
export const selectOrganizationRegistrations = select('organizationRegistrations');
export const selectOrganizationWindows = select('organizationWindows');
export const selectResponseIndex = select('responseIndex');
export const selectSubmits = select('submits');
export const selectIncognitoResult = select('incognitoResult');
export const selectPersistState = select('_persist');

/** Whether the user has switched push notifications on. The device may still block them. */
export function selectAllowsPush(root: RootState): boolean {
  const { allowPushNotifications, permission } = selectNotificationSettings(root);
  // State stored by older versions may lack the field.
  return allowPushNotifications ?? permission === NotificationPermission.Granted;
}

/**
 * Whether the user wants the app to know the device's position: it has one, or the switch was
 * turned on.
 */
export function selectSharesLocation(root: RootState): boolean {
  return selectGeolocation(root) !== null || selectLocationRequested(root);
}

/** The last status check-in on this device, if it was red. */
export function selectRedCheckIn(root: RootState): RedCheckIn | undefined {
  return redCheckInOf(root.get('omv')) ?? undefined;
}

/** Returns the date of the risk status. The status expires a set time after this date. */
export function selectStatusDateTime(root: RootState): string | undefined {
  return selectLastStatusCheckInDateTime(root) ?? selectLastSelfCheckDateTime(root);
}

/** The facts that pre-fill questionnaires, without the answers that the user has removed. */
export const selectPrefillFacts = createSelector(
  [selectAppFacts, selectRemovedAnswers],
  withoutRemoved,
);

export const selectOrganizationPatientReferences = createSelector(
  [selectOrganizationRegistrations],
  (registrations) => registrations.map(({ patient }) => patient),
);

/** Selects the user's responses to an action, oldest first. Leaves out incognito responses. */
function makeSelectResponses(actionId: string) {
  return createSelector([selectResponseIndex], ({ [actionId]: entries = [] }) =>
    entries.filter(({ incognito }) => !incognito),
  );
}

export const selectSymptomTrackerResponses = makeSelectResponses(
  selfCheckConstants.SYMPTOM_TRACKER_ACTION_ID,
);
export const selectHealthProfileResponses = makeSelectResponses(
  selfCheckConstants.HEALTH_PROFILE_ACTION_ID,
);
export const selectVaccineAdverseEventResponses = makeSelectResponses(
  selfCheckConstants.VACCINE_ADVERSE_EVENTS_ACTION_ID,
);
export const selectVaccineScreeningResponses = makeSelectResponses(
  selfCheckConstants.VACCINE_SCREENING_ACTION_ID,
);

export const selectLastSymptomTracker = createSelector([selectSymptomTrackerResponses], (entries) =>
  entries.at(-1),
);

export function selectHasCompletedAction(root: RootState, { id }: { id: string }): boolean {
  const entries = selectResponseIndex(root)[id] ?? [];
  return entries.some(({ incognito }) => !incognito);
}

/** Whether the region has its own content and logo. Other regions show those of the country. */
export function selectProvinceIsApproved(root: RootState): boolean {
  const province = selectProvince(root);
  return province === 'VM-EV' || regions.some(({ code, symbol }) => symbol && code === province);
}

export function makeSelectFeatureFlag(feature: AppConfigOMVFeature) {
  return (root: RootState): boolean => root.get('omv').appConfig.features[feature] === true;
}

/** Whether the newer design is switched on for the region. */
export const selectAppUpgrade = makeSelectFeatureFlag(AppConfigOMVFeature.appUpgrade);

/*
 * Builds the state with which the app's slice starts: fixed defaults, the edition's region and
 * values that are read from local storage while the module loads. `mergeUnreadState` and
 * `takeOverCachedValues` also compare against this object to tell whether a setting or the tags
 * were changed. A different default here therefore also changes what counts as untouched there.
 */
import { nativeBridge } from '@/core/native';
import { runtimeConfig } from '@/core/settings';
import { readLocalStorage } from '@/core/storage';
import { type CovidAppState, NotificationPermission } from './covidAppState';

/** The region of the province's edition, which serves no other. */
export const editionRegion = runtimeConfig.isEVApp ? 'VM-EV' : null;

/** Created once per page load. Some fields come from localStorage keys of older app versions. */
export const initialAppState: CovidAppState = {
  appConfig: { features: {} },
  appUpdateAvailable: false,
  appUpdateDismissed: false,
  audience: ['*', 'everyone', nativeBridge.isNative ? 'native' : 'web'],
  province: editionRegion,
  postalCode: null,
  geolocation: null,
  locationRequested: false,
  deviceLocationSetting: false,
  isLanguageSet: readLocalStorage('isLanguageSet', !runtimeConfig.settings.LANGUAGE_SELECTOR),
  isProvinceSet: readLocalStorage('isProvinceSet', runtimeConfig.isEVApp),
  onboarded: readLocalStorage('onboarded', false),
  appVisitNum: readLocalStorage('appVisitNum', 0),
  feedItemMeta: readOlderFeedItemMeta(),
  notificationSettings: {
    permission: NotificationPermission.NotSet,
    allowPushNotifications: false,
    symptomTracker: false,
    skipSymptomTrackerReminder: false,
    runReminderMaintenance: false,
    vaccines: false,
  },
  responseIndex: {},
  askShareLocation: true,
  userHasHealthProfile: false,
  isBetaContentTester: false,
  appStartedFromClose: true,
  likes: {},
  organizationRegistrations: [],
  facts: [],
  removedAnswers: [],
  skipRiskStatusOnboard: false,
  suppressEmailVerification: null,
  startedDateTime: new Date().toISOString(),
};

/**
 * Must stay a function declaration: the constant above calls it during module load, before this
 * line is reached.
 */
function readOlderFeedItemMeta(): CovidAppState['feedItemMeta'] {
  const archived = readLocalStorage<Record<string, boolean>>('feedItemReadStatus', {});
  const assigned = readLocalStorage<Record<string, string>>('feedItemAssignedDateTime', {});
  // The union of both key sets, so a guid that only one map knows still gets an entry. With `{ a:
  // true }` archived and `{ b: 't' }` assigned, `a` gets `assigned: undefined` and `b` gets
  // `archived: undefined`.
  const guids = Object.keys({ ...archived, ...assigned });
  return Object.fromEntries(
    guids.map((guid) => [guid, { archived: archived[guid], assigned: assigned[guid] }]),
  );
}

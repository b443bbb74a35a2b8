/*
 * Computes the next app slice for each event and returns side effects as commands beside it
 * instead of running them. Registering the device spans several events: a request's id is stored
 * when it starts, and a successful reply with that id replaces the audience and marks the request
 * as accepted. While the two stored ids differ, the return of the network or the reading of cached
 * values asks for another attempt. The root state is only read, for the locale and the network
 * status.
 */
import {
  appShellActionTypes,
  selectNetworkConnected,
  type shellActions,
  type UserProfile,
} from '@/core/appState';
import { type ChangeLocale, selectLocale } from '@/core/language';
import type { authSuccess } from '@/core/session';
import type { RootState } from '@/core/store';
import { type Command, discardUnreadSlice, type Reduced, withCommands } from '@/core/store';
import { appLogger, TrelvoWorkStatusCode } from '@/vocabulary';
import type * as appActions from './appActions';
import {
  checkForAppUpdate,
  loadAppConfigFor,
  sendDeviceInfo,
  sendDeviceRegistration,
  signOut,
  takeOverFromCache,
} from './appCommands';
import type { cachedAppValuesRead } from './cachedAppValues';
import { changeRegistrations } from './changeRegistrations';
import { completeAction } from './completeAction';
import type { CovidAppState, FeedItemMeta, RedCheckIn } from './covidAppState';
import { editionRegion, initialAppState } from './initialAppState';
import { raiseTime } from './lastSelfCheck';
import { normalizeAudience, withoutRepeats } from './normalizeAudience';
import { keepRedCheckIn } from './redCheckIn';
import { takeOverCachedValues } from './takeOverCachedValues';

/**
 * Takes in whatever action creators `appActions` exports, so a new one compiles here at once but
 * changes nothing until it has a case below.
 */
type AppEvent =
  | ReturnType<(typeof appActions)[keyof typeof appActions]>
  | ReturnType<typeof cachedAppValuesRead>
  | ReturnType<
      | typeof shellActions.queryCacheRestored
      | typeof shellActions.profileFetched
      | typeof shellActions.userSignedOut
      | typeof authSuccess
      | typeof shellActions.setNetworkStatus
    >
  | ChangeLocale;

/** More than can wait for a postal code at the same time. */
const submitsToKeep = 10;

export function covidAppReducer(
  slice: CovidAppState = initialAppState,
  event: AppEvent,
  root: RootState,
): Reduced<CovidAppState> {
  switch (event.type) {
    case 'omv/appStarted':
      return withCommands(slice, checkForAppUpdate);
    case 'omv/setAppUpdateAvailable':
      // A dismissal lasts only as long as the update it was for: once an event reports false, the
      // flag is cleared, and the next available update is shown as not dismissed.
      return {
        ...slice,
        appUpdateAvailable: event.appUpdateAvailable,
        appUpdateDismissed: event.appUpdateAvailable && slice.appUpdateDismissed,
      };
    case 'omv/loadAppConfig':
      return withCommands(
        slice,
        loadAppConfigFor({
          locale: event.locale,
          region: slice.province,
          contentStatus: slice.contentStatus,
        }),
      );

    // These actions merge their payload into the slice.
    case 'omv/setAdviceDateTime':
    case 'omv/setAppConfig':
    case 'omv/setAppUpdateDismissed':
    case 'omv/setAppVisitNum':
    case 'omv/setAskShareLocation':
    case 'omv/setBetaContentTester':
    case 'omv/setDeviceLocationSetting':
    case 'omv/setFacts':
    case 'omv/setLastStatusCheckInDateTime':
    case 'omv/setLocationRequested':
    case 'omv/setOnboarded':
    case 'omv/setOrganizationRegistrations':
    case 'omv/setSkipRiskStatusOnboard':
    case 'omv/setUserHasHealthProfile': {
      // Leaves out `type`, which would otherwise become a field of the slice. The other fields of
      // these actions must have the same names as in `CovidAppState`.
      const { type, ...fields } = event;
      return { ...slice, ...fields };
    }
    case 'omv/setGeolocation':
    case 'omv/setPostalCode': {
      const { type, ...fields } = event;
      return withCommands({ ...slice, ...fields }, sendDeviceInfo);
    }
    case 'omv/setContentStatus':
      return { ...slice, contentStatus: event.status };
    case 'omv/setSuppressEmailVerification':
      return { ...slice, suppressEmailVerification: event.date };
    case 'omv/clearAppStartedFromClose':
      return { ...slice, appStartedFromClose: false };
    case 'omv/setNotificationSettings':
      // Merges one level deep: an event with only `vaccines` keeps the reminder time, but a new
      // `symptomTrackerTime` replaces the old one as a whole.
      return {
        ...slice,
        notificationSettings: { ...slice.notificationSettings, ...event.notificationSettings },
      };
    case 'omv/setLike':
      return { ...slice, likes: { ...slice.likes, [event.reference]: event.like } };
    case 'omv/updateFeedItemMeta':
      return { ...slice, feedItemMeta: mergeMarks(slice.feedItemMeta, event.feedItemMeta) };

    case 'omv/setDeviceToken':
      // A token that is reported again unchanged causes neither a new slice nor a request.
      return event.deviceToken === slice.deviceToken
        ? slice
        : withCommands({ ...slice, deviceToken: event.deviceToken }, sendDeviceInfo);
    case 'omv/setProvince':
      // If `editionRegion` has a value, it wins over the province in the event. The province
      // counts as set either way.
      return withCommands(
        { ...slice, province: editionRegion ?? event.province, isProvinceSet: true },
        sendDeviceInfo,
      );
    case 'app/LanguageToggle/CHANGE_LOCALE':
      // The locale itself is not part of this slice, which notes only that a choice was made.
      return withCommands({ ...slice, isLanguageSet: true }, sendDeviceInfo);
    case 'omv/setAudience':
      return withCommands({ ...slice, audience: withoutRepeats(event.audience) }, sendDeviceInfo);
    case 'omv/replaceAudiencePrefix': {
      // With the prefix "geo:", the tags "web" and "geo:prov:ev" become "web" plus the tags of the
      // event. An empty list in the event just removes the matching tags.
      const others = slice.audience.filter((tag) => !tag.startsWith(event.prefix));
      return withCommands(
        { ...slice, audience: withoutRepeats([...others, ...event.audience]) },
        sendDeviceInfo,
      );
    }

    case 'omv/saveDeviceInfo':
      // Storing the new id at once makes replies to earlier requests outdated. The command gets
      // the slice from before this change, so the id is passed separately, and the locale is added
      // from the root state.
      return withCommands(
        { ...slice, lastSaveDeviceInfoRequest: event.req },
        sendDeviceRegistration(event.req, { ...slice, locale: selectLocale(root) }),
      );
    case 'omv/saveDeviceInfoSucceeded':
      // Keeps the current tags. The request is not marked as accepted either, so
      // `registerIfMissing` still sees it as open.
      if (!event.audience?.length) {
        return withCommands(slice, () => appLogger.warn('ignoring empty audience response'));
      }
      // If r1 and then r2 were sent, a reply to r1 changes nothing, even if it arrives last.
      return event.req === slice.lastSaveDeviceInfoRequest
        ? {
            ...slice,
            audience: normalizeAudience(event.audience),
            lastAcceptedDeviceInfoRequest: event.req,
          }
        : slice;
    // The stored ids stay different, which is what leads to a later attempt.
    case 'omv/saveDeviceInfoFailed':
      return withCommands(slice, () => appLogger.warn(event.error, 'failed to save device info'));

    case appShellActionTypes.setNetworkStatus: {
      // Works only while `root` still holds the status from before this event. A repeated report
      // of a connected network then sends nothing.
      const isNetworkBack = event.status && !selectNetworkConnected()(root);
      return isNetworkBack ? withCommands(slice, ...registerIfMissing(slice)) : slice;
    }

    case 'omv/responseSubmitted': {
      const { responseReference } = event;
      // A reference that is submitted again moves to the end: "a", "b" and then "a" gives "b",
      // "a". Beyond the limit, the oldest references drop out.
      const others = (slice.submits ?? []).filter((reference) => reference !== responseReference);
      return { ...slice, submits: [...others, responseReference].slice(-submitsToKeep) };
    }
    case 'omv/actionCompleted':
      return completeAction(slice, event);
    // The next user of the device must not see what somebody checked for a friend.
    case 'app/Authentication/AUTH_SUCCESS':
    case appShellActionTypes.userSignedOut:
    case 'omv/forgetIncognitoResult':
      return { ...slice, incognitoResult: undefined };
    // Null blocks the recall too, because it stands for a check-in on this device that was not
    // red. Only undefined lets the recalled one in.
    case 'omv/redCheckInRecalled':
      // A later check-in on this device counts instead.
      return slice.redCheckIn === undefined ? recallRedCheckIn(slice, event.redCheckIn) : slice;
    case 'omv/answersSubmitted': {
      // An id that is both removed and given counts as given. With "a" stored, "b" removed and "a"
      // given, only "b" remains.
      const removed = withoutRepeats([...slice.removedAnswers, ...event.removed]);
      return { ...slice, removedAnswers: removed.filter((id) => !event.given.includes(id)) };
    }
    case 'omv/setLastSelfCheckDateTime':
      return { ...slice, lastSelfCheckDateTime: event.dateTime };
    case 'omv/raiseLastSelfCheckDateTime':
      return {
        ...slice,
        lastSelfCheckDateTime: raiseTime(slice.lastSelfCheckDateTime, event.times),
      };

    // Store the organisations' expiry windows, so that the status expires on time even if a later
    // start cannot load the profile.
    case appShellActionTypes.profileFetched:
      // Replaces the whole map, so an organisation that is no longer in the profile loses its
      // window.
      return { ...slice, organizationWindows: readWindows(event.profile) };
    case 'omv/forgetOrganizationWindows':
      return { ...slice, organizationWindows: {} };

    case 'omv/addOrganizationRegistration':
    case 'omv/removeOrganizationRegistration':
    case 'omv/setOrganizationRegistrationObservations':
      return {
        ...slice,
        organizationRegistrations: changeRegistrations(slice.organizationRegistrations, event),
      };

    case 'app/shell/queryCacheRestored':
      return withCommands(slice, takeOverFromCache);
    case 'omv/cachedAppValuesRead': {
      const next = takeOverCachedValues(slice, event.values);
      // Compares the ids in `next`, so that the decision rests on the state after the takeover.
      return withCommands(next, ...registerIfMissing(next));
    }
    case 'omv/clearAppState':
      // `keepRedCheckIn` needs the old slice, since the state returned here starts over.
      return withCommands(initialAppState, () => keepRedCheckIn(slice), discardUnreadSlice('omv'));
    case 'omv/resetAppState':
      return withCommands(
        initialAppState,
        () => keepRedCheckIn(slice),
        discardUnreadSlice('omv'),
        signOut,
      );
    default:
      // Returns the same object, so that comparisons by reference see no change.
      return slice;
  }
}

/**
 * Does not register the device: the restore, which follows, must first read the region that the
 * server remembers.
 */
function recallRedCheckIn(slice: CovidAppState, redCheckIn: RedCheckIn): CovidAppState {
  const { red, green } = TrelvoWorkStatusCode;
  // Removes both status tags first, so that red appears exactly once and never beside green. Other
  // tags keep their order.
  const audience = [...slice.audience.filter((tag) => tag !== red && tag !== green), red];
  return { ...slice, redCheckIn, audience, lastStatusCheckInDateTime: redCheckIn.date };
}

/** Repeats the newest registration of the device if the back end has not accepted it. */
function registerIfMissing({
  lastSaveDeviceInfoRequest,
  lastAcceptedDeviceInfoRequest,
}: CovidAppState): Command[] {
  // Before the first request both ids are undefined and therefore equal, so a device that has
  // never sent its data is not registered from here.
  return lastSaveDeviceInfoRequest === lastAcceptedDeviceInfoRequest ? [] : [sendDeviceInfo];
}

function mergeMarks(marks: FeedItemMeta, changes: FeedItemMeta): FeedItemMeta {
  // Merges mark by mark: an item stored as archived that now gets an `assigned` date keeps both.
  // For an unknown guid, spreading undefined adds nothing.
  const changed = Object.entries(changes).map(([guid, mark]) => [
    guid,
    { ...marks[guid], ...mark },
  ]);
  return { ...marks, ...Object.fromEntries(changed) };
}

/**
 * Copies only the name and expiry of each organisation, not its other preferences. A profile
 * without preferences gives an empty map.
 */
function readWindows({ organizationPreferences }: UserProfile) {
  return Object.fromEntries(
    Object.entries(organizationPreferences ?? {}).map(([reference, preference]) => [
      reference,
      { orgName: preference?.orgName, expiration: preference?.expiration },
    ]),
  );
}

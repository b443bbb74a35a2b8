/*
 * Builds the store from the reducers, sagas and middleware of the core, shell and state modules.
 * The slices `language`, `unread` and `omv` pass through `persistWithEffects`; the last two are
 * also listed as shared and bring a function that merges their state. The other slices listed by
 * name are handed over as plain reducers.
 */
import type { History } from 'history';
import { analyticsTracker } from '@/core/analytics';
import { appContextReducer, appContextSagas } from '@/core/appContext';
import {
  authenticationReducer,
  mergeOpenedItems,
  shellSliceReducers,
  unreadFeedReducer,
} from '@/core/appState';
import { downloadTokenReducer, downloadTokenSagas } from '@/core/downloadToken';
import { languageReducer } from '@/core/language';
import {
  entitiesReducer,
  requestsReducer,
  watchNamedApiRequests,
  watchRequests,
} from '@/core/requests';
import { profileSagas, sessionSagas } from '@/core/session';
import { type AppStore, configureStore, persistWithEffects } from '@/core/store';
import { tourReducer, tourSagas } from '@/core/tours';
import { watchUploads } from '@/core/upload';
import { reminderSagas } from '@/shell/reminders';
import { covidAppReducer } from '@/state/covidAppReducer';
import { mergeUnreadState } from '@/state/mergeUnreadState';

export function createAppStore(history: History): AppStore {
  // `sharedSlices` repeats two slice names as strings, so renaming `omv` or `unread` means
  // changing both places, and the selectors that read the slice by its name. `shellSliceReducers`
  // is spread last: if it contained a name that is already used above, its reducer would replace
  // the earlier one.
  return configureStore({
    history,
    slices: {
      language: persistWithEffects({ key: 'language' }, languageReducer),
      authentication: authenticationReducer,
      appContext: appContextReducer,
      'app/Token/download': downloadTokenReducer,
      'app/Tour': tourReducer,
      'app/api': requestsReducer,
      entities: entitiesReducer,
      unread: persistWithEffects(
        { key: 'unread', mergeUnread: mergeOpenedItems, mergesLists: true },
        unreadFeedReducer,
      ),
      omv: persistWithEffects(
        {
          key: 'omv',
          blacklist: ['appStartedFromClose', 'incognitoResult'],
          mergeUnread: mergeUnreadState,
        },
        covidAppReducer,
      ),
      ...shellSliceReducers,
    },
    sharedSlices: ['omv', 'unread'],
    sagas: [
      ...profileSagas,
      watchNamedApiRequests,
      watchRequests,
      ...appContextSagas,
      ...sessionSagas,
      ...downloadTokenSagas,
      watchUploads,
      ...tourSagas,
      ...reminderSagas,
    ],
    middleware: [analyticsTracker],
  });
}

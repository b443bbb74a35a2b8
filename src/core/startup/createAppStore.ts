/*
 * Assembles the store from the slices, sagas and middleware of the features. The language, unread
 * and omv slices are wrapped here with persistWithEffects, each under its own storage key, while
 * the others are passed on as they come.
 */
import type { History } from 'history';
import { covidAppReducer } from '../../shell/state/covidAppReducer';
import { analyticsTracker } from '../analytics';
import { authenticationReducer, shellSliceReducers, unreadFeedReducer } from '../appState';
import { languageReducer } from '../language';
import {
  entitiesReducer,
  requestsReducer,
  watchNamedApiRequests,
  watchRequests,
} from '../requests';
import { profileSagas } from '../session';
import { type AppStore, configureStore, persistWithEffects } from '../store';

export function createAppStore(history: History): AppStore {
  // The shell slices are spread last, so one with the same name as a slice above would replace it.
  return configureStore({
    history,
    slices: {
      language: persistWithEffects({ key: 'language' }, languageReducer),
      authentication: authenticationReducer,
      'app/api': requestsReducer,
      entities: entitiesReducer,
      unread: persistWithEffects({ key: 'unread' }, unreadFeedReducer),
      omv: persistWithEffects({ key: 'omv', blacklist: ['appStartedFromClose'] }, covidAppReducer),
      ...shellSliceReducers,
    },
    sagas: [...profileSagas, watchNamedApiRequests, watchRequests],
    middleware: [analyticsTracker],
  });
}

/*
 * Mounts the providers and holds back the screens until the stored state is there. PersistGate
 * waits for the store's persisted slices, then QueryCacheGate waits for the flag that restoreState
 * dispatches, and only then do the router and the screens mount. The providers outside these
 * gates, such as TelemetryProvider and LanguageProvider, already render before that and must cope
 * with slices that are not restored yet. CrashGuard lies within the theme, snackbar and loading
 * providers, so it catches render errors of the gates and screens but not of those providers.
 */
import type { ReactNode } from 'react';
import { Provider, useSelector } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { createKitTheme, KitThemeProvider, LoadingStatusProvider } from '../../ui';
import { translationMessages } from '../../vocabulary';
import { selectNetworkConnected, selectQueryCacheRestored } from '../appState';
import { LanguageProvider } from '../language/LanguageProvider';
import { QueryClientRoot } from '../query';
import { LoadingIndicatorContext, Router } from '../routing';
import type { AppStore } from '../store';
import { CrashGuard } from './appShell/CrashGuard';
import { editionThemeOptions } from './editionThemeOptions';
import { ErrorToastLoader } from './providers/ErrorToastLoader';
import { LateLoadingStatus } from './providers/LateLoadingStatus';
import { LiveProvider } from './providers/LiveProvider';
import { LocationRefresher } from './providers/LocationRefresher';
import { ReminderMaintenance } from './providers/ReminderMaintenance';
import { ScrollToTop } from './providers/ScrollToTop';
import { SnackbarHost } from './providers/SnackbarHost';
import { TelemetryProvider } from './providers/TelemetryProvider';
import { VaccineTierUpdater } from './providers/VaccineTierUpdater';
import { ViewportMeta } from './providers/ViewportMeta';
import { RouteSwitch } from './RouteSwitch';
import { routes } from './routes';

/** Without a status, as requests fail that get no answer. */
const noNetwork = { status: undefined };

/**
 * Built once when the module loads, so each render passes the same theme object and the edition
 * cannot change while the app runs.
 */
const theme = createKitTheme(editionThemeOptions());

/** Everything that the screens stand on, from the outside in. */
export const App = ({ store }: { store: AppStore }) => (
  <Provider store={store}>
    <TelemetryProvider>
      <LanguageProvider messages={translationMessages}>
        <LiveProvider>
          <KitThemeProvider theme={theme}>
            <SnackbarHost>
              <LoadingStatusProvider>
                <CrashGuard>
                  <PersistGate
                    persistor={store.persistor}
                    loading={<LateLoadingStatus name="persistence" />}
                  >
                    <QueryCacheGate>
                      <Router>
                        <Screens />
                      </Router>
                    </QueryCacheGate>
                  </PersistGate>
                </CrashGuard>
              </LoadingStatusProvider>
            </SnackbarHost>
          </KitThemeProvider>
        </LiveProvider>
      </LanguageProvider>
    </TelemetryProvider>
  </Provider>
);

/**
 * Mounts its children only after the query cache is restored. Effects that run once on mount
 * depend on this: LocationRefresher reads the stored position a single time and would miss one
 * that arrived later.
 */
function QueryCacheGate({ children }: { children: ReactNode }) {
  return useSelector(selectQueryCacheRestored()) ? (
    <QueryClientRoot>{children}</QueryClientRoot>
  ) : (
    <LateLoadingStatus name="query cache" />
  );
}

function AwaitedScreen() {
  const isConnected = useSelector(selectNetworkConnected());
  return <LateLoadingStatus name="screen" error={isConnected ? undefined : noNetwork} />;
}

/**
 * The four components before the inner provider render beside the routes, so they stay mounted
 * when the path changes. ViewportMeta and the routes stand under the inner LoadingStatusProvider,
 * which brings its own Loader.
 */
const Screens = () => (
  <>
    <VaccineTierUpdater />
    <LocationRefresher />
    <ScrollToTop />
    <ReminderMaintenance />
    <LoadingStatusProvider Loader={ErrorToastLoader}>
      <ViewportMeta />
      <LoadingIndicatorContext value={<AwaitedScreen />}>
        <RouteSwitch entries={routes} isTopLevel />
      </LoadingIndicatorContext>
    </LoadingStatusProvider>
  </>
);

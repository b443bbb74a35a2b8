import type { ReactNode } from 'react';
import { Provider, useSelector } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { createKitTheme, KitThemeProvider, LoadingStatus, LoadingStatusProvider } from '../../ui';
import { translationMessages } from '../../vocabulary';
import { selectQueryCacheRestored } from '../appState';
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
import { ViewportMeta } from './providers/ViewportMeta';
import { RouteSwitch } from './RouteSwitch';
import { routes } from './routes';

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

function QueryCacheGate({ children }: { children: ReactNode }) {
  return useSelector(selectQueryCacheRestored()) ? (
    <QueryClientRoot>{children}</QueryClientRoot>
  ) : (
    <LateLoadingStatus name="query cache" />
  );
}

const Screens = () => (
  <>
    <LocationRefresher />
    <ScrollToTop />
    <ReminderMaintenance />
    <LoadingStatusProvider Loader={ErrorToastLoader}>
      <ViewportMeta />
      <LoadingIndicatorContext value={<LoadingStatus name="screen" loading />}>
        <RouteSwitch entries={routes} isTopLevel />
      </LoadingIndicatorContext>
    </LoadingStatusProvider>
  </>
);

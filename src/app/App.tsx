/*
 * Puts the app together: providers and gates on the outside, the screen of the current route
 * inside. The store, theme, language and live providers come first, because the gates and screens
 * below read from them. The gates then hold back the router until the persisted state and the
 * query cache are restored. Inside the router, `Screens` mounts helpers that stay in place during
 * navigation, next to the `RouteSwitch` that changes with the path.
 */
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { selectQueryCacheRestored } from '@/core/appState';
import { LanguageProvider } from '@/core/language/LanguageProvider';
import { QueryClientRoot } from '@/core/query';
import { LazyComponent, LoadingIndicatorContext, Router } from '@/core/routing';
import { useIsSignOutPaused } from '@/core/session';
import type { AppStore } from '@/core/store';
import { useAppSelector } from '@/core/store';
import { carnWellSolvaneLogo } from '@/shell/branding';
import { DeveloperToolsContext } from '@/shell/diagnostics';
import { StatusPlaceProvider } from '@/shell/frame';
import { SignInCompleter } from '@/shell/signIn';
import { KitThemeProvider, LoadingStatusProvider } from '@/ui';
import { translationMessages } from '@/vocabulary';
import { CrashGuard } from './appShell/CrashGuard';
import { SignedOutPage } from './appShell/SignedOutPage';
import { BackgroundUpdatesLoader } from './BackgroundUpdatesLoader';
import { editionThemeOptions } from './editionThemeOptions';
import { AwaitedScreen } from './providers/AwaitedScreen';
import { DiagnosticsTapLoader } from './providers/DiagnosticsTapLoader';
import { LateLoadingStatus } from './providers/LateLoadingStatus';
import { LiveProvider } from './providers/LiveProvider';
import { LocationRefresher } from './providers/LocationRefresher';
import { ReminderMaintenance } from './providers/ReminderMaintenance';
import { ScreenAnnouncer } from './providers/ScreenAnnouncer';
import { ScrollToTop } from './providers/ScrollToTop';
import { SnackbarHost } from './providers/SnackbarHost';
import { TelemetryProvider } from './providers/TelemetryProvider';
import { TourHost } from './providers/TourHost';
import { ViewportMeta } from './providers/ViewportMeta';
import { RouteSwitch } from './RouteSwitch';
import { routes } from './routes';
import { ThemeProvider } from './theme/ThemeProvider';

export function App({ store }: { store: AppStore }) {
  // This hook runs above the `Provider` that `AppProviders` renders, so it cannot depend on the
  // context from there. When its value changes, only the innermost content is swapped, and the
  // providers around it stay mounted with their state.
  const isSignOutPaused = useIsSignOutPaused();
  return (
    <AppProviders store={store}>{isSignOutPaused ? <SignedOutPage /> : <Screens />}</AppProviders>
  );
}

/** Whether an open questionnaire has answers, which a reload would lose. */
const hasAnswers = ({ getState }: AppStore) =>
  Boolean(getState().get('openAction')?.work?.isAnswered);

/** The providers and gates around all screens. */
export const AppProviders = ({ store, children }: { store: AppStore; children: ReactNode }) => (
  <Provider store={store}>
    <TelemetryProvider>
      <ThemeProvider
        editionOptions={editionThemeOptions()}
        carnWellSolvaneLogo={carnWellSolvaneLogo}
      >
        {(theme) => (
          <LanguageProvider messages={translationMessages} canReload={() => !hasAnswers(store)}>
            <LiveProvider>
              <KitThemeProvider theme={theme}>
                <Gates store={store}>{children}</Gates>
              </KitThemeProvider>
            </LiveProvider>
          </LanguageProvider>
        )}
      </ThemeProvider>
    </TelemetryProvider>
  </Provider>
);

/** Renders the children once the stored state and the query cache are restored. */
const Gates = ({ store, children }: { store: AppStore; children: ReactNode }) => (
  <SnackbarHost>
    <LoadingStatusProvider>
      <CrashGuard>
        <PersistGate persistor={store.persistor} loading={<LateLoadingStatus name="persistence" />}>
          <QueryCacheGate>
            <Router>{children}</Router>
          </QueryCacheGate>
        </PersistGate>
      </CrashGuard>
    </LoadingStatusProvider>
  </SnackbarHost>
);

/**
 * Mounts the query client and the router only once the store reports the cache as restored, so no
 * screen starts a query before that. The gate sits inside `PersistGate`, whose children wait for
 * the persisted state, so the "persistence" status comes first and "query cache" after it.
 */
function QueryCacheGate({ children }: { children: ReactNode }) {
  return useAppSelector(selectQueryCacheRestored()) ? (
    <QueryClientRoot>{children}</QueryClientRoot>
  ) : (
    <LateLoadingStatus name="query cache" />
  );
}

const loadGenerator = () => import('@/selfcheck/action/TrackerResponseGenerator');
/**
 * The element is created once, outside any component, so the context value keeps its identity and
 * a new render of `Screens` does not update its consumers. Creating it loads nothing: the import
 * can start only when a consumer renders the element.
 */
const developerTools = <LazyComponent loadComponent={loadGenerator} hideLoading />;

/**
 * The helpers stand beside `RouteSwitch` and not inside a screen, so a change of route does not
 * remount them. `isTopLevel` makes `RouteSwitch` wrap the screen in an `AppShell`; without it, the
 * screen would lose the crash guard and the checks for version, browser and startup settings. The
 * `LoadingStatusProvider` here is nearer to the screens than the one in `Gates`, and brings its
 * own `Loader`.
 */
const Screens = () => (
  <DeveloperToolsContext value={developerTools}>
    <BackgroundUpdatesLoader />
    <LocationRefresher />
    <ScrollToTop />
    <ScreenAnnouncer />
    <ReminderMaintenance />
    <SignInCompleter />
    <StatusPlaceProvider>
      <LoadingStatusProvider Loader={DiagnosticsTapLoader}>
        <ViewportMeta />
        <LoadingIndicatorContext value={<AwaitedScreen />}>
          <RouteSwitch entries={routes} isTopLevel />
          <TourHost />
        </LoadingIndicatorContext>
      </LoadingStatusProvider>
    </StatusPlaceProvider>
  </DeveloperToolsContext>
);

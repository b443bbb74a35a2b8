/*
 * Surrounds a screen with the page title, overlay status, update offer and focus handling, and
 * decides whether the screen may show. The children pass two checks from the outside in:
 * `SupportedApp` replaces them on an unsupported version or browser, then `RequirementGate` may
 * ask for settings first. `CrashGuard` encloses both checks.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { selectOverlayError, selectOverlayLoading, selectVersionSupported } from '@/core/appState';
import { selectLocale } from '@/core/language';
import { LazyComponent, type StartupRequirement, type StatusBarMode } from '@/core/routing';
import { runtimeConfig } from '@/core/settings';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { appStarted, loadAppConfig, selectProvince } from '@/state';
import { LoadingStatus, PageTitle, SafeAreaSpacer } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { AppUpdateAlert } from './AppUpdateAlert';
import { CrashGuard } from './CrashGuard';
import { FocusKeeper } from './FocusKeeper';
import { isUnsupportedBrowser } from './isUnsupportedBrowser';
import { RequirementGate } from './RequirementGate';
import { UnsupportedBrowserPage } from './UnsupportedBrowserPage';
import { useStatusBarStyle } from './useStatusBarStyle';

type Props = {
  statusBarMode: StatusBarMode;
  requires: readonly StartupRequirement[];
  children: ReactNode;
};

const appName = runtimeConfig.isVelmoraApp ? commonMessages.appName : commonMessages.evAppName;
const selectIsVersionSupported = selectVersionSupported();
const loadUnsupportedVersionPage = () => import('./UnsupportedVersionPage');

/** The frame around a screen. Each entry of the route table renders an `AppShell` of its own. */
export function AppShell({ statusBarMode, requires, children }: Props) {
  useAppConfig();
  useStatusBarStyle(statusBarMode);
  return (
    <CrashGuard>
      <PageTitle title={appName} />
      <SafeAreaSpacer />
      <LoadingStatus
        name="App/index"
        loading={useAppSelector(selectOverlayLoading())}
        error={useAppSelector(selectOverlayError())}
      />
      <AppUpdateAlert />
      <FocusKeeper />
      <SupportedApp>
        <RequirementGate requires={requires}>{children}</RequirementGate>
      </SupportedApp>
    </CrashGuard>
  );
}

/** Loads the app configuration when the shell mounts and when the region or language changes. */
function useAppConfig() {
  const dispatch = useAppDispatch();
  const locale = useAppSelector(selectLocale);
  const province = useAppSelector(selectProvince);

  useEffect(() => {
    // Runs once for each mounted shell, not once per session: `RouteSwitch` keys the shell by
    // route pattern, so opening another route dispatches this again.
    dispatch(appStarted());
  }, [dispatch]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the app config depends on `province`.
  useEffect(() => {
    // `province` only triggers the effect and is not passed on. If locale and province change in
    // the same render, the configuration is loaded once, not twice.
    dispatch(loadAppConfig(locale));
  }, [dispatch, locale, province]);
}

function SupportedApp({ children }: { children: ReactNode }) {
  const isVersionSupported = useAppSelector(selectIsVersionSupported);
  // The function itself is passed, so React calls it on the first render and keeps the result for
  // the life of the shell.
  const [isOldBrowser] = useState(isUnsupportedBrowser);
  // Only an explicit `false` blocks the app; a value such as `undefined` lets the screen show.
  // This check comes before the one for the browser, so its page wins if both apply.
  if (isVersionSupported === false) {
    return <LazyComponent loadComponent={loadUnsupportedVersionPage} />;
  }
  return isOldBrowser ? <UnsupportedBrowserPage /> : children;
}

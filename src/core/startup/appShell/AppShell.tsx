/*
 * Frames a screen and decides whether it may show. AppShell starts the loading of the app
 * configuration, sets the status bar and reports the overlay state, then hands the screen to
 * SupportedApp. That puts the version check first, the browser check second and the
 * RequirementGate last, so nobody is asked for settings in an app that cannot run.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { appStarted, loadAppConfig, selectProvince } from '../../../shell/state';
import { LoadingStatus, PageTitle, SafeAreaSpacer } from '../../../ui';
import { commonMessages } from '../../../vocabulary';
import { selectOverlayError, selectOverlayLoading, selectVersionSupported } from '../../appState';
import { selectLocale } from '../../language';
import { LazyComponent, type StartupRequirement, type StatusBarMode } from '../../routing';
import { runtimeConfig } from '../../settings';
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
/**
 * Created once, so that all shells share one selector instead of making a new one at each render.
 */
const selectIsVersionSupported = selectVersionSupported();
const loadUnsupportedVersionPage = () => import('./UnsupportedVersionPage');

/** The frame around a screen. Each entry of the route table has its own. */
export function AppShell({ statusBarMode, requires, children }: Props) {
  // These hooks run in AppShell itself, so an error they throw passes the CrashGuard below and
  // reaches the one around the router.
  useAppConfig();
  useStatusBarStyle(statusBarMode);
  return (
    <CrashGuard>
      <PageTitle title={appName} />
      <SafeAreaSpacer />
      <LoadingStatus
        name="App/index"
        loading={useSelector(selectOverlayLoading())}
        error={useSelector(selectOverlayError())}
      />
      <AppUpdateAlert />
      <FocusKeeper />
      <SupportedApp>
        <RequirementGate requires={requires}>{children}</RequirementGate>
      </SupportedApp>
    </CrashGuard>
  );
}

/** Asks at each move between screens, and for the features of another region or language. */
function useAppConfig() {
  const dispatch = useDispatch();
  const locale = useSelector(selectLocale);
  const province = useSelector(selectProvince);

  // Effects run in the order they are written, so on mount appStarted is dispatched before
  // loadAppConfig.
  useEffect(() => {
    dispatch(appStarted());
  }, [dispatch]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the reducer adds the region.
  useEffect(() => {
    dispatch(loadAppConfig(locale));
  }, [dispatch, locale, province]);
}

function SupportedApp({ children }: { children: ReactNode }) {
  const isVersionSupported = useSelector(selectIsVersionSupported);
  // React calls the function itself on the first render, so the browser is examined once per
  // mount.
  const [isOldBrowser] = useState(isUnsupportedBrowser);
  // Only an explicit false blocks the app. While the answer is undefined, the screen shows as
  // usual.
  if (isVersionSupported === false) {
    return <LazyComponent loadComponent={loadUnsupportedVersionPage} />;
  }
  return isOldBrowser ? <UnsupportedBrowserPage /> : children;
}

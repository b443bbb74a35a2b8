/*
 * Gives components a `logEvent` function and adds user, device, session and location data to each
 * event. The function in the context stays the same, but it calls through a ref to the `send` of
 * the latest render, so events carry current props without rerendering the consumers. The provider
 * itself sends "Application Opened" once device and persisted state are ready.
 */
import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { newId } from '@/vocabulary';
import { selectLocale } from '../language';
import type { DeviceRecord } from '../native';
import { guessTimeZone, listSetting } from '../settings';
import { readLocalStorage } from '../storage';
import { useAppSelector } from '../store';
import type { AnalyticsEnvironment } from './analyticsEnvironment';
import { AnalyticsEventName } from './analyticsEventName';
import { continueAnalyticsSession } from './analyticsSession';
import { sendAnalyticsEvent } from './sendAnalyticsEvent';

export type LogEvent = (name: AnalyticsEventName, properties?: object) => void;

type AnalyticsLocation = {
  coordinates: { lat?: number; lon?: number };
  coordinatesUpdated?: number;
  region?: string | null;
  country: string;
  postalCode?: string | null;
};

type AnalyticsProviderProps = {
  identifier?: string;
  location: AnalyticsLocation;
  environment: AnalyticsEnvironment;
  device?: DeviceRecord;
  /** True while the persisted state is being read. Afterwards "Application Opened" is sent. */
  rehydrating: boolean;
  children: ReactNode;
};

/** An empty object outside `AnalyticsProvider`. */
export const AnalyticsContext = createContext<{ logEvent?: LogEvent }>({});

/**
 * Shared by all callers outside a provider, so the fallback keeps its identity too.
 */
const ignore: LogEvent = () => {};

/** Returns the same function on every render, so effects may list it as a dependency. */
export const useLogEvent = (): LogEvent => useContext(AnalyticsContext).logEvent ?? ignore;

const timezone = guessTimeZone();

export function AnalyticsProvider({
  identifier,
  location,
  environment,
  device,
  rehydrating,
  children,
}: AnalyticsProviderProps) {
  const locale = useAppSelector(selectLocale);
  // Read once on mount and then fixed for the life of the provider.
  const [deviceId] = useState(() => readLocalStorage('deviceId', newId()));

  // The context is built when the event happens, because `continueAnalyticsSession` also records
  // the time of the event. Without an `identifier` the device id stands in for it.
  const send: LogEvent = (name, properties) => {
    const { appName, appVersion, environment: stage, brand } = environment;
    // The version reported by the device wins over the configured one.
    const version = device?.appVersion ?? appVersion;
    const context = {
      identifier: identifier ?? deviceId,
      deviceId,
      sessionId: continueAnalyticsSession(),
      application: { name: appName, version, environment: stage, brand },
      demographic: { locale, timezone },
      device,
      location,
    };
    sendAnalyticsEvent(name, context, environment, properties);
  };

  const latestSend = useRef(send);
  // Has no dependency list, so it runs after each render. As a layout effect it runs before the
  // effect below, which therefore already sends with the new props.
  useLayoutEffect(() => {
    latestSend.current = send;
  });
  // Created once. A new object on each render would rerender all consumers and rerun the effects
  // that list `logEvent`.
  const [context] = useState<{ logEvent: LogEvent }>(() => ({
    logEvent: (name, properties) => latestSend.current(name, properties),
  }));

  const selfAssessmentApps = listSetting('SELF_ASSESSMENT_APP_IDS');
  const reportsOpening = !selfAssessmentApps.includes(environment.appName ?? '');
  // The event goes out again if a dependency changes while the conditions hold, so `device` must
  // keep its identity between renders. Location is not a dependency, and a move sends nothing.
  useEffect(() => {
    if (device && !rehydrating && reportsOpening) {
      context.logEvent(AnalyticsEventName.applicationOpened);
    }
  }, [device, rehydrating, reportsOpening, context]);

  return <AnalyticsContext value={context}>{children}</AnalyticsContext>;
}

import { analyticsClient } from './analyticsClient';
import type { AnalyticsEnvironment } from './analyticsEnvironment';
import type { AnalyticsEventName } from './analyticsEventName';

/** Hands one event to the page's analytics library, which sends it in its own time. */
export function sendAnalyticsEvent(
  name: AnalyticsEventName,
  context: object,
  environment: AnalyticsEnvironment,
  properties?: object,
): void {
  analyticsClient.track(name, properties, { context: { ...context, environment } });
}

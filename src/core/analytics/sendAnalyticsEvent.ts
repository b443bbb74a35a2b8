import { analyticsClient } from './analyticsClient';
import type { AnalyticsEnvironment } from './analyticsEnvironment';
import type { AnalyticsEventName } from './analyticsEventName';

/** Queues one event in the page's analytics library, which sends it later. */
export function sendAnalyticsEvent(
  name: AnalyticsEventName,
  context: object,
  environment: AnalyticsEnvironment,
  properties?: object,
): void {
  analyticsClient.track(name, properties, { context: { ...context, environment } });
}

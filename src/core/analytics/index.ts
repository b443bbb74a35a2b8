export {
  AnalyticsContext,
  AnalyticsProvider,
  type LogEvent,
  useLogEvent,
} from './AnalyticsProvider';
export { analyticsClient } from './analyticsClient';
export { type AnalyticsEnvironment, readAnalyticsEnvironment } from './analyticsEnvironment';
export { AnalyticsEventName } from './analyticsEventName';
export { analyticsTracker } from './analyticsTracker';
export { buildAnalyticsContext } from './buildAnalyticsContext';
export { sendAnalyticsEvent } from './sendAnalyticsEvent';
export { buildTrackMeta, trackAction } from './trackMeta';

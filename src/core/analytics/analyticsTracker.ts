/*
 * Redux middleware that looks for an analytics report in an action's `meta` and passes it to
 * `analyticsClient`. The action then goes on to `next` unchanged, whether or not it carried a
 * report.
 */
import type { Middleware } from 'redux';
import { analyticsClient } from './analyticsClient';

type Report =
  | { eventType: 'track'; eventPayload: { event: string; properties?: object } }
  | { eventType: 'identify'; eventPayload: { userId?: string; traits?: object } };

function report({ eventType, eventPayload }: Report): void {
  if (eventType === 'track') {
    analyticsClient.track(eventPayload.event, eventPayload.properties);
  } else if (eventType === 'identify') {
    const { userId, traits } = eventPayload;
    // The reports of `setOrganization` and `setWorkflowRole` have no user id and take the second
    // branch.
    if (userId) analyticsClient.identify(userId, traits);
    else analyticsClient.identify(traits);
  }
}

/** Sends the analytics events that store actions carry in `meta.analytics`. */
export const analyticsTracker: Middleware = () => (next) => (action) => {
  const { meta } = action as { meta?: { analytics?: Report } };
  if (meta?.analytics) report(meta.analytics);
  return next(action);
};

/*
 * Wraps the analytics logger so that callers report a change of statistics with its origin and the
 * choices before and after.
 */
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';

type Choice = { province?: string | null; healthRegion?: string | null; stat?: string };

export type LogStatsChange = (change: { triggeredFrom: string; from: Choice; to: Choice }) => void;

export function useLogStatsChange(): LogStatsChange {
  const logEvent = useLogEvent();
  return (change) => logEvent(AnalyticsEventName.statsChanged, change);
}

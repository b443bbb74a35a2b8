import { useAppSelector } from '@/core/store';
import { selectSymptomTrackerResponses } from '@/state';
import { useAsTimePasses } from './useAsTimePasses';

/** Whether the user has reported symptoms since midnight, by the device's clock. */
export function useIsTrackerDoneToday(): boolean {
  const entries = useAppSelector(selectSymptomTrackerResponses);
  return useAsTimePasses(() => {
    const today = new Date().toDateString();
    // Not only the last entry: one made with a wrong clock may lie in the future.
    return entries.some(({ date }) => new Date(date).toDateString() === today);
  });
}

import { useAppSelector } from '@/core/store';
import { selectSymptomTrackerResponses } from '@/state';
import { useAsTimePasses } from './useAsTimePasses';

/** Whether the user has reported symptoms since midnight, by the device's clock. */
export function useIsTrackerDoneToday(): boolean {
  const entries = useAppSelector(selectSymptomTrackerResponses);
  return useAsTimePasses(() => {
    const today = new Date().toDateString();
    // Checks all entries, since the last one has a future date if the clock was wrong.
    return entries.some(({ date }) => new Date(date).toDateString() === today);
  });
}

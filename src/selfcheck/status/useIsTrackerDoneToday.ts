import { useAppSelector } from '@/core/store';
import { selectLastSymptomTracker } from '@/state';
import { useAsTimePasses } from './useAsTimePasses';

/** Whether the user has reported symptoms since midnight, by the device's clock. */
export function useIsTrackerDoneToday(): boolean {
  const date = useAppSelector(selectLastSymptomTracker)?.date;
  return useAsTimePasses(
    () => date !== undefined && new Date(date).toDateString() === new Date().toDateString(),
  );
}

/*
 * Puts the check-in card on the home screen, with a divider below it, if the symptom tracker
 * feature is on. The runtime configuration decides between the status card and the daily tracker
 * card, and both get the same props.
 */
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { makeSelectFeatureFlag } from '@/state';
import { Divider } from '@/ui';
import { AppConfigOMVFeature } from '@/vocabulary';
import { DailyTrackerCard, type TrackerCardProps } from './DailyTrackerCard';
import { StatusCheckInCard } from './StatusCheckInCard';

const selectHasSymptomTracker = makeSelectFeatureFlag(AppConfigOMVFeature.symptomTracker);

/** A card that asks the person to do the daily check-in. */
export function SymptomTrackerHomeCard(props: TrackerCardProps) {
  const hasSymptomTracker = useAppSelector(selectHasSymptomTracker);
  // Leaves out the divider too, so no stray line remains without a card.
  if (!hasSymptomTracker) return null;
  return (
    <>
      {runtimeConfig.isDoveruzUdu ? (
        <StatusCheckInCard {...props} />
      ) : (
        <DailyTrackerCard {...props} />
      )}
      <Divider />
    </>
  );
}

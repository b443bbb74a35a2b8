import { useSelector } from 'react-redux';
import { runtimeConfig } from '../../core/settings';
import { makeSelectFeatureFlag } from '../../shell/state';
import { Divider } from '../../ui';
import { AppConfigOMVFeature } from '../../vocabulary';
import { DailyTrackerCard } from './DailyTrackerCard';
import { StatusCheckInCard } from './StatusCheckInCard';

const selectHasSymptomTracker = makeSelectFeatureFlag(AppConfigOMVFeature.symptomTracker);

export type TrackerCardProps = {
  noPrimaryButtons?: boolean;
  /** The card stands on the self-check screen, not on the home screen. */
  fromSelfCheck?: boolean;
};

/** Invites to the daily check-in. */
export function SymptomTrackerHomeCard(props: TrackerCardProps) {
  const hasSymptomTracker = useSelector(selectHasSymptomTracker);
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

/*
 * Chooses between two cards at the top of the active tab. The vaccine card needs both isEVApp and
 * the feature flag; if either is off, the symptom tracker is shown.
 */
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { SymptomTrackerHomeCard } from '@/selfcheck/status';
import { InfoCard } from '@/shell/widgets';
import { makeSelectFeatureFlag } from '@/state';
import { Divider } from '@/ui';
import { AppConfigOMVFeature } from '@/vocabulary';
import { vaccinesHeader } from '../../vaccinesHeader';
import vaccinePicture from '../checkIn/pictures/vaccine.svg?no-inline';
import { homeMessages } from '../homeMessages';

/**
 * Created once outside the component, so that each render uses the same selector.
 */
const selectHasVaccines = makeSelectFeatureFlag(AppConfigOMVFeature.vaccinesPOC);

/** The first card of the active items: the daily check-in, or the province's news about vaccines. */
export function LegacyCheckInCard() {
  // The flag is read before the early return, because hooks must run on each render.
  const hasVaccines = useAppSelector(selectHasVaccines);
  if (!runtimeConfig.isEVApp || !hasVaccines) return <SymptomTrackerHomeCard />;
  return (
    <>
      <InfoCard
        iconSrc={vaccinePicture}
        iconOnRight
        titleText={vaccinesHeader}
        descriptionText={homeMessages.vaccineInfoDescription}
        buttonText={homeMessages.vaccinesLearnMore}
        linkUrl="/vaccines"
      />
      <Divider />
    </>
  );
}

/*
 * Shows the card that starts a self-assessment, or the combined check-in when that feature is on.
 * The card also names the author of the region's plan, which is requested from the server, and
 * refreshes the location when its button is clicked.
 */
import { useAppSelector } from '@/core/store';
import { usePlanDefinitions } from '@/feed';
import { InfoCard } from '@/shell/widgets';
import { selectAppUpgrade, selectContentStatus, selectProvince } from '@/state';
import { commonMessages, regionNames, selfCheckConstants } from '@/vocabulary';
import { selfCheckMessages } from '../selfCheckMessages';
import { checkInPictures, useRefreshLocation } from '../status';
import { selectHasCombinedCheckIn } from './hubFeatures';

const selfAssessment = {
  titleText: selfCheckMessages.selfAssessmentHeader,
  descriptionText: selfCheckMessages.selfCheckDescription,
  buttonText: selfCheckMessages.selfAssessmentButtonText,
  linkUrl: selfCheckConstants.SELF_ASSESSMENT_LINK,
};

const combinedCheckIn = {
  titleText: selfCheckMessages.combinedAssessmentHeader,
  descriptionText: selfCheckMessages.combinedSelfCheckDescription,
  buttonText: selfCheckMessages.combinedAssessmentButtonText,
  linkUrl: selfCheckConstants.COMBINED_CHECK_IN_LINK,
};

/** Returns the name of the plan's author: the country's health ministry or the region. */
function usePlanAuthor() {
  const region = useAppSelector(selectProvince);
  const { data: plans } = usePlanDefinitions(region, useAppSelector(selectContentStatus), {
    fetchPolicy: 'network-only',
  });
  // Only the first plan counts. Until one has arrived, the card has no author.
  const plan = plans?.results[0];
  if (!plan) return undefined;
  // A title that contains "Velmora" marks a plan of the country; with other titles the region's
  // name is shown.
  return plan.title?.includes('Velmora') ? commonMessages.healthVelmora : regionNames[region ?? ''];
}

export function SelfAssessmentCard() {
  const appUpgrade = useAppSelector(selectAppUpgrade);
  const hasCombinedCheckIn = useAppSelector(selectHasCombinedCheckIn);
  // Two of the props below come from hooks, so no early return may be placed before this point:
  // React needs the same hooks on each render.
  return (
    <InfoCard
      {...(hasCombinedCheckIn ? combinedCheckIn : selfAssessment)}
      appUpgrade={appUpgrade}
      iconSrc={checkInPictures.selfAssessment}
      contentAuthor={usePlanAuthor()}
      buttonSecondary={appUpgrade}
      buttonClickHandler={useRefreshLocation()}
    />
  );
}

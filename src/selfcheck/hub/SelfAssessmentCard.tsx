import { useSelector } from 'react-redux';
import { usePlanDefinitions } from '../../core/feed';
import { selectContentStatus, selectProvince } from '../../shell/state';
import { InfoCard } from '../../shell/widgets';
import { commonMessages, regionNames, selfCheckConstants } from '../../vocabulary';
import { selfCheckMessages } from '../selfCheckMessages';
import { checkInPictures, selectAppUpgrade, useRefreshLocation } from '../status';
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

/** The country's ministry or the region, whichever wrote the questions. */
function usePlanAuthor() {
  const region = useSelector(selectProvince);
  const { data: plans } = usePlanDefinitions(region, useSelector(selectContentStatus), {
    fetchPolicy: 'network-only',
  });
  const plan = plans?.results[0];
  if (!plan) return undefined;
  return plan.title?.includes('Velmora') ? commonMessages.healthVelmora : regionNames[region ?? ''];
}

export function SelfAssessmentCard() {
  const appUpgrade = useSelector(selectAppUpgrade);
  const hasCombinedCheckIn = useSelector(selectHasCombinedCheckIn);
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

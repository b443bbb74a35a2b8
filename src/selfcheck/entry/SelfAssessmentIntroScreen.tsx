/*
 * Fills the shared introduction page with the words, picture and link of the self-assessment. The
 * recommendation for the device's audience is nested in it, unless `isDoveruzUdu` is set in the
 * runtime configuration.
 */
import { runtimeConfig } from '@/core/settings';
import { selfCheckConstants } from '@/vocabulary';
import { selfCheckMessages } from '../selfCheckMessages';
import { checkInPictures } from '../status';
import { AudienceRecommendation } from './AudienceRecommendation';
import { CheckIntro } from './CheckIntro';

export const SelfAssessmentIntroScreen = () => (
  <CheckIntro
    title={selfCheckMessages.selfAssessmentHeader}
    picture={checkInPictures.selfAssessment}
    buttonText={selfCheckMessages.selfAssessmentButtonText}
    to={selfCheckConstants.SELF_ASSESSMENT_LINK}
  >
    {!runtimeConfig.isDoveruzUdu && <AudienceRecommendation />}
  </CheckIntro>
);

export default SelfAssessmentIntroScreen;

/*
 * Fills the shared introduction page with the title, picture and link of the symptom tracker, and
 * nests the summary card from the history between the heading and the start button.
 */
import { commonMessages, selfCheckConstants } from '@/vocabulary';
import { SymptomSummaryCard } from '../history';
import { selfCheckMessages } from '../selfCheckMessages';
import { checkInPictures } from '../status';
import { CheckIntro } from './CheckIntro';

export const SymptomTrackerIntroScreen = () => (
  <CheckIntro
    title={commonMessages.symptomTracker}
    picture={checkInPictures.symptomTracker}
    buttonText={selfCheckMessages.symptomTrackerButtonText}
    to={selfCheckConstants.SYMPTOM_TRACKER_SELF_CHECK_URL}
  >
    <SymptomSummaryCard />
  </CheckIntro>
);

export default SymptomTrackerIntroScreen;

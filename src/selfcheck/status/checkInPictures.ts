import healthProfile from './pictures/healthProfile.svg?no-inline';
import selfAssessment from './pictures/selfAssessment.svg?no-inline';
import symptomTracker from './pictures/symptomTracker.svg?no-inline';

/** Round drawings, one for each kind of check-in. */
export const checkInPictures = { healthProfile, selfAssessment, symptomTracker };

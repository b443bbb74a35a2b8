import { makeSelectFeatureFlag } from '@/state';
import { AppConfigOMVFeature } from '@/vocabulary';

export const selectHasSymptomTracker = makeSelectFeatureFlag(AppConfigOMVFeature.symptomTracker);
export const selectHasHealthProfile = makeSelectFeatureFlag(AppConfigOMVFeature.healthProfile);

/** Self-assessment and symptom tracker are one check-in. */
export const selectHasCombinedCheckIn = makeSelectFeatureFlag(AppConfigOMVFeature.combinedSatAndSt);

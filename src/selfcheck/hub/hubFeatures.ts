import { makeSelectFeatureFlag } from '@/state';
import { AppConfigOMVFeature } from '@/vocabulary';

export const selectHasSymptomTracker = makeSelectFeatureFlag(AppConfigOMVFeature.symptomTracker);
export const selectHasHealthProfile = makeSelectFeatureFlag(AppConfigOMVFeature.healthProfile);

/** Whether the self-assessment and the symptom tracker are combined into one check-in. */
export const selectHasCombinedCheckIn = makeSelectFeatureFlag(AppConfigOMVFeature.combinedSatAndSt);

import { makeSelectFeatureFlag } from '@/state';
import { AppConfigOMVFeature } from '@/vocabulary';

/** Whether the region's app has the newer look. */
export const selectAppUpgrade = makeSelectFeatureFlag(AppConfigOMVFeature.appUpgrade);

import { makeSelectFeatureFlag } from '@/state';
import { AppConfigOMVFeature } from '@/vocabulary';

/** Whether the region's app has the newer tab bar, with icons alone. */
export const selectAppUpgrade = makeSelectFeatureFlag(AppConfigOMVFeature.appUpgrade);

export const tabBarHeight = (appUpgrade: boolean) => (appUpgrade ? 58 : 65);

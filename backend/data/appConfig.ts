import type { AppConfigOMVFeature } from '../appConstants';

export const appConfig: { features: Partial<Record<AppConfigOMVFeature, boolean>> } = {
  features: {
    appUpgrade: true,
    symptomTracker: true,
    combinedSatAndSt: false,
    healthProfile: true,
    authentication: true,
    registrationCode: true,
    updateProfile: true,
    shareTheApp: true,
    wallOfKindness: true,
    vaccinesPOC: true,
    detailedStats: true,
    statsMap: true,
    pulseBoard: true,
  },
};

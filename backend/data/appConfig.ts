import type { AppConfigOMVFeature, Brand } from '../appConstants';

export type AppConfig = { features: Partial<Record<AppConfigOMVFeature, boolean>> };

export const appConfig = (brand: Brand): AppConfig => ({
  features: {
    // Only the legacy home screen leads to the status check-in of the maker's edition.
    appUpgrade: brand !== 'SOLVANE',
    symptomTracker: true,
    combinedSatAndSt: false,
    healthProfile: true,
    authentication: true,
    registrationCode: true,
    updateProfile: true,
    shareTheApp: true,
    wallOfKindness: true,
    vaccinesPOC: brand !== 'SOLVANE',
    detailedStats: true,
    statsMap: true,
    pulseBoard: true,
  },
});

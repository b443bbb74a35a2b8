/** The optional features that the back end switches on and off. */
export const AppConfigOMVFeature = {
  detailedStats: 'detailedStats',
  notificationsAriaLabels: 'notificationsAriaLabels',
  registrationCode: 'registrationCode',
  shareTheApp: 'shareTheApp',
  symptomTracker: 'symptomTracker',
  combinedSatAndSt: 'combinedSatAndSt',
  wallOfKindness: 'wallOfKindness',
  authentication: 'authentication',
  updateProfile: 'updateProfile',
  healthProfile: 'healthProfile',
  appUpgrade: 'appUpgrade',
  vaccinesPOC: 'vaccinesPOC',
  statsMap: 'statsMap',
  pulseBoard: 'pulseBoard',
  newPulseBoardUrl: 'newPulseBoardUrl',
} as const;
/**
 * Shares its name with the constant, so one import serves as both value and type. A new entry
 * above extends this union, and each entry's value must repeat its key for the two to agree.
 */
export type AppConfigOMVFeature = keyof typeof AppConfigOMVFeature;

/**
 * `as const` keeps the literal type, which would otherwise widen to `string`.
 */
export const WebappFeatureToggle = { carnWellMaintenance: 'carnWellMaintenance' } as const;
export const ZiZadavevHealthFeatureToggle = { carnWellMaintenance: 'carnWellMaintenance' } as const;

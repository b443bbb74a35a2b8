// The one place where the back end borrows from the app, so that their codes cannot drift apart.

export type { RegionCode } from '../src/vocabulary';
export { AppConfigOMVFeature, Brand, regions, selfCheckConstants } from '../src/vocabulary';

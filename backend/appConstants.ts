// The one place where the back end borrows from the app, so that their codes cannot drift apart.
export type { FeedItem } from '../src/core/feed';
export { MODEL_URL_BASE } from '../src/fhir';
export {
  type AppConfigOMVFeature,
  type Brand,
  healthRegions,
  type RegionCode,
  regions,
  selfCheckConstants,
} from '../src/vocabulary';

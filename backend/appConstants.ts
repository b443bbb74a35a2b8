// The one place where the back end borrows from the app, so that their codes cannot drift apart.
export type { FeedItem } from '@/feed';
export { MODEL_URL_BASE } from '@/fhir';
export {
  type AppConfigOMVFeature,
  type Brand,
  healthRegions,
  type RegionCode,
  regions,
  selfCheckConstants,
} from '@/vocabulary';

// The one place where the back end borrows from the app, so that their codes cannot drift apart.
export type { FeedItem } from '@/feed';
export {
  COMPOSITION_BANNER_IMAGE_EXT_URL,
  COMPOSITION_DESCRIPTION_EXT_URL,
  CompositionRelatesCode,
  CompositionStatus,
  CompositionType,
  DocumentReferenceFormatCode,
  MODEL_URL_BASE,
} from '@/fhir';
export { default as regionTopology } from '@/stats/outlines/regionTopology.json' with {
  type: 'json',
};
export {
  type AppConfigOMVFeature,
  type Brand,
  healthRegions,
  type RegionCode,
  regions,
  selfCheckConstants,
} from '@/vocabulary';

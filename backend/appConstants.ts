// Codes and types that the back end shares with the app, so that the two cannot differ.
export { emailConnections } from '@/core/settings/deployments';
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

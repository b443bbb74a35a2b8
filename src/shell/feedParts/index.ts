export { BannerImage } from './BannerImage';
export { feedRegionLabel } from './feedRegionLabel';
export { ImageColourBackground } from './ImageColourBackground';
export { NarrowContainer } from './NarrowContainer';
export { PullToRefresh } from './PullToRefresh';
export { recommendationCardMessages } from './recommendationCardMessages';
export { useImageBackgroundColour } from './useImageBackgroundColour';

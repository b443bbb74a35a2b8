export { BannerImage } from './BannerImage';
export { ImageColourBackground } from './ImageColourBackground';
export { NarrowContainer } from './NarrowContainer';
export { PullToRefresh } from './PullToRefresh';
export { recommendationCardMessages } from './recommendationCardMessages';
export { useImageBackgroundColour } from './useImageBackgroundColour';

export { hasShareSheet } from './hasShareSheet';
export { resourceSharingMessages } from './resourceSharingMessages';
export { ShareButton } from './ShareButton';
export { shareUrl } from './shareUrl';
export { useSaveFile } from './useSaveFile';
export { useSavePicture } from './useSavePicture';
export { useShare } from './useShare';

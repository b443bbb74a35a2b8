export { resourceSharingMessages } from './resourceSharingMessages';
export { ShareButton } from './ShareButton';
export { useSaveFile } from './useSaveFile';
export { useSavePicture } from './useSavePicture';
export { useShare } from './useShare';

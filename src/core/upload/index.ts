export { type MediaUpload, type MediaUploadValue, postMedia } from './postMedia';
export { watchUploads } from './uploadFile';

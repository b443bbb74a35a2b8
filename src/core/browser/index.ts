export { canStore } from './canStore';
export { isBrowserOlderThan } from './isBrowserOlderThan';
export { readDataUrl } from './readDataUrl';

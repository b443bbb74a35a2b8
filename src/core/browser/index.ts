export { canStore } from './canStore';
export { isBrowserOlderThan } from './isBrowserOlderThan';

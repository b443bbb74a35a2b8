export { createLock } from './createLock';
export { holdsLongText } from './holdsLongText';
export { isStorageFull } from './isStorageFull';
export { readLocalStorage, useLocalStorage, writeLocalStorage } from './localStorage';
export { type Changes, createPendingChanges, stopPendingChanges } from './pendingChanges';
export { type PersistStorage, persistStorage } from './persistStorage';
export { readStoredToken } from './readStoredToken';
export { setAside } from './setAside';

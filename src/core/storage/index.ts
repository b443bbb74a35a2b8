export { readLocalStorage, useLocalStorage, writeLocalStorage } from './localStorage';
export { type PersistStorage, persistStorage } from './persistStorage';

import type { Brand } from '@/vocabulary';
import { settings } from './settings';

const isBrand = (brand: Brand) => settings.BRAND === brand;

/** The settings of this installation, and a flag for each edition, of which at most one is true. */
export const runtimeConfig = {
  settings,
  get isVelmoraApp() {
    return isBrand('VELMORA');
  },
  get isEVApp() {
    return isBrand('EV');
  },
  get isDoveruzUdu() {
    return isBrand('SOLVANE');
  },
};

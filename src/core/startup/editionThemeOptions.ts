/*
 * Picks the theme of the running edition; isDoveruzUdu wins over isVelmoraApp if both are set.
 */
import { editionTheme, solvaneTheme, velmoraTheme } from '../../ui';
import { runtimeConfig } from '../settings';

export function editionThemeOptions() {
  if (runtimeConfig.isDoveruzUdu) return solvaneTheme;
  return runtimeConfig.isVelmoraApp ? velmoraTheme : editionTheme;
}

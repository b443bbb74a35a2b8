/*
 * Picks the theme of the running edition; `isDoveruzUdu` takes precedence over `isVelmoraApp`.
 */
import { runtimeConfig } from '@/core/settings';
import { editionTheme, solvaneTheme, velmoraTheme } from '@/ui';

export function editionThemeOptions() {
  if (runtimeConfig.isDoveruzUdu) return solvaneTheme;
  return runtimeConfig.isVelmoraApp ? velmoraTheme : editionTheme;
}

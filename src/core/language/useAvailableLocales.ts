/*
 * Lists the language codes the app offers: English and French, plus the pseudo locale when
 * `APP_VERSION` is "development".
 */
import { pseudoLocale } from '@/vocabulary';
import { runtimeConfig } from '../settings';

/**
 * Both lists are module constants, so effects that depend on the returned array do not run again
 * on each render.
 */
const publicLocales: readonly string[] = ['en', 'fr'];
const developmentLocales: readonly string[] = [...publicLocales, pseudoLocale];

export function useAvailableLocales(): readonly string[] {
  return runtimeConfig.settings.APP_VERSION === 'development' ? developmentLocales : publicLocales;
}

/*
 * Picks the configured page for the language and the feature flag, and puts the device's health
 * regions into its query.
 */
import { mergeQuery } from '@/core/query';
import { runtimeConfig } from '@/core/settings';
import type { Audience } from '@/state';
import { trendsPages } from './trendsPages';

const healthRegionTag = 'geo:hruid:';

/** Returns the URL of the trends tool for the health regions that the device's tags name. */
export function buildTrendsToolUrl(
  locale: string,
  audience: Audience,
  usesNewPage: boolean,
): string {
  const { healthRegionKey, en, fr } = trendsPages[usesNewPage ? 'redirect' : 'trends'];
  // Only the exact locale "fr" gets the French page.
  const page = runtimeConfig.settings[locale === 'fr' ? fr : en] ?? '';
  const healthRegions = audience
    .filter((tag) => tag.startsWith(healthRegionTag))
    .map((tag) => tag.slice(healthRegionTag.length));
  // Without a region, the configured URL stays as it is, including any default region in its
  // query.
  if (!page || healthRegions.length === 0) return page;

  const [address, query = ''] = page.split('?');
  // The tags geo:hruid:12 and geo:hruid:34 give "12,34", which appears encoded as 12%2C34.
  return `${address}?${mergeQuery({ [healthRegionKey]: healthRegions.join(',') }, query)}`;
}

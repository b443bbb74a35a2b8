/*
 * Reports old items that stay on the screen when a refresh fails. The exported function decides
 * whether to check and which items, and the helper compares the age of each with the limit.
 */
import type { FeedItem } from '@/feed';
import { appLogger } from '@/vocabulary';

const staleFromDays = 4;
const dayInMs = 86_400_000;

function logWhenStale(item: FeedItem, error: unknown): void {
  const { pubDate, screen, brand, region, locale, title } = item;
  const age = (Date.now() - Date.parse(pubDate)) / dayInMs;
  // The age is a fraction of days, so 3.96 is not stale and 4 is. An invalid date gives NaN, which
  // fails the comparison, so nothing is logged.
  if (age >= staleFromDays) {
    appLogger.warn(
      `Stale content found on page ${screen} with publishedDate - ${pubDate}, brand - ${brand}, region - ${region}, locale - ${locale}, title - ${title}.`,
    );
    appLogger.error(error, 'Network status error also occurred');
  }
}

/** Logs a warning for each item on the screen that is days old because the network failed. */
export function checkStaleContent(
  items: readonly FeedItem[] | undefined,
  isFirstLoad: boolean,
  checksAllItems: boolean,
  hasNetworkError: boolean,
  error: unknown,
): void {
  if (isFirstLoad || !hasNetworkError) return;
  // Without checksAllItems only the first item counts, even if later ones are older.
  const examined = checksAllItems ? items : items?.slice(0, 1);
  for (const item of examined ?? []) logWhenStale(item, error);
}

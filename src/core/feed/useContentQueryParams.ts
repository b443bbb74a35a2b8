/*
 * Gathers the query parameters for content from the runtime settings, the store and the caller's
 * arguments. A component that uses the hook re-renders when the locale in the store changes.
 */
import { useSelector } from 'react-redux';
import type { ContentStatus } from '../../shell/state';
import { selectLocale } from '../language';
import { runtimeConfig } from '../settings';

/** What every query for editorial content tells of the device. */
export type ContentQueryParams = {
  brand?: string;
  locale: string;
  /**
   * Either 'true' or undefined: there is no 'false' for published content.
   */
  includeDraftContent?: 'true';
  region?: string;
};

export function useContentQueryParams(
  region?: string | null,
  contentStatus?: ContentStatus,
): ContentQueryParams {
  return {
    brand: runtimeConfig.settings.BRAND,
    locale: useSelector(selectLocale),
    includeDraftContent: contentStatus === 'draft' ? 'true' : undefined,
    region: region ?? undefined,
  };
}

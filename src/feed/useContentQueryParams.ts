/*
 * Builds the common query parameters from the settings, the store's locale and the arguments. The
 * content hooks and usePreloadContent share it, which helps to keep their parameters equal.
 */
import { selectLocale } from '@/core/language';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import type { ContentStatus } from '@/state';

/** The parameters that all queries for editorial content have in common. */
export type ContentQueryParams = {
  brand?: string;
  locale: string;
  /**
   * Either "true" or undefined: a status other than "draft" does not send "false".
   */
  includeDraftContent?: 'true';
  /**
   * A null region is turned into undefined.
   */
  region?: string;
};

export function useContentQueryParams(
  region?: string | null,
  contentStatus?: ContentStatus,
): ContentQueryParams {
  return {
    brand: runtimeConfig.settings.BRAND,
    locale: useAppSelector(selectLocale),
    includeDraftContent: contentStatus === 'draft' ? 'true' : undefined,
    region: region ?? undefined,
  };
}

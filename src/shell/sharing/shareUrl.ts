import { runtimeConfig } from '@/core/settings';

/** The URL that opens a screen from outside the app. The screen's back button then leads home. */
export function shareUrl(path: string): string {
  const { WEB_APP_ENDPOINT, DEPLOY_PATH_PREFIX = '' } = runtimeConfig.settings;
  return `${WEB_APP_ENDPOINT || window.location.origin + DEPLOY_PATH_PREFIX}${path}?from=/home`;
}

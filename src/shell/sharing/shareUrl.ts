import { runtimeConfig } from '@/core/settings';

/** The URL under which a screen opens from outside the app. Its back button then leads home. */
export function shareUrl(path: string): string {
  const { WEB_APP_ENDPOINT, DEPLOY_PATH_PREFIX = '' } = runtimeConfig.settings;
  return `${WEB_APP_ENDPOINT || window.location.origin + DEPLOY_PATH_PREFIX}${path}?from=/home`;
}

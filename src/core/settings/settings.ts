import { deploymentConfig } from './deploymentConfig';

type TextSetting =
  | 'API_ENDPOINT'
  | 'CLOUD_API_ENDPOINT'
  | 'FEED_ENDPOINT'
  /** The settings `RXTERMS_…`, `RXNAV_…` and `PILLBOX_…` are hosts of the public drug database. */
  | 'RXTERMS_ENDPOINT'
  | 'RXNAV_ENDPOINT'
  | 'PILLBOX_DATA_ENDPOINT'
  | 'PILLBOX_IMAGE_ENDPOINT'
  | 'APP_ID'
  | 'APP_VERSION'
  | 'APP_APPLE_URL'
  | 'APP_GOOGLE_URL'
  | 'APP_LANDING'
  | 'AUTH0_AUDIENCE'
  | 'AUTH0_CLIENT'
  | 'AUTH0_DOMAIN'
  | 'BRAND'
  | 'BRANCHIO_DOMAIN'
  | 'BRANCHIO_URL'
  | 'COMPANY_WEBSITE_URL'
  | 'EV_COLLECTION_NOTICE_PATH'
  | 'SUPPORT_EMAIL_ADDRESS'
  | 'INFO_EMAIL_ADDRESS'
  | 'HEALTH_MINISTRY_URL'
  | 'HEALTH_MINISTRY_FRENCH_URL'
  | 'AU_GOVERNMENT_URL'
  | 'BR_GOVERNMENT_URL'
  | 'EV_GOVERNMENT_URL'
  | 'EV_VACCINE_QUESTIONS_URL'
  | 'MV_GOVERNMENT_URL'
  | 'MV_GOVERNMENT_FRENCH_URL'
  | 'DEPLOY_PATH_PREFIX'
  | 'ENVIRONMENT'
  | 'KIVO_URL'
  | 'MAKER_WEBSITE_URL'
  /**
   * URL template of the clinic map's tiles, with {z}, {x}, {y} and optionally the subdomain {s}.
   */
  | 'MAP_TILE_URL'
  | 'PDF_VIEWER_PATH'
  | 'REGIONAL_GUIDELINES_URL'
  | 'REGISTER_URL'
  /** Comma-separated `APP_ID`s of the apps that consist of a self-assessment only. */
  | 'SELF_ASSESSMENT_APP_IDS'
  | 'SEGMENT_KEY'
  | 'AMPLITUDE_KEY'
  | 'TRENDS_TOOL_URL'
  | 'TRENDS_TOOL_FRENCH_URL'
  | 'TRENDS_REDIRECT_URL'
  | 'TRENDS_REDIRECT_FRENCH_URL'
  | 'TRELVO3_PDF_VIEWER_PATH'
  /** Comma-separated hosts to which external links send a referrer. */
  | 'TRUSTED_HOSTS'
  | 'WEB_APP_ENDPOINT'
  | 'EV_WEB_APP_ENDPOINT'
  | 'EV_APP_APPLESTORE_URL'
  | 'EV_APP_GOOGLESTORE_URL'
  | 'VELMORA_APP_APPLESTORE_URL'
  | 'VELMORA_APP_GOOGLESTORE_URL'
  | 'FORCE_LOGIN_CONNECTION'
  | 'FORCE_LOGOUT_REDIRECT';

type SwitchSetting =
  'LANGUAGE_SELECTOR' | 'PERSIST_CACHE' | 'REFERRAL_FEEDBACK_SURVEY' | 'SEGMENT_ENABLED';

/** The global that `environment.js` defines. Its keys are not checked, so any may be missing. */
export type Environment = { [Key in TextSetting]?: string } & { [Key in SwitchSetting]?: boolean };

declare global {
  var environment: Environment | undefined;
}

/**
 * Adds the keys to the global `environment` itself, not to a copy, so that other code that reads
 * the global finds them too.
 */
export const settings: Environment = Object.assign(globalThis.environment ?? {}, {
  FORCE_LOGIN_CONNECTION: deploymentConfig?.webapp.connection,
  FORCE_LOGOUT_REDIRECT: deploymentConfig?.logout,
});

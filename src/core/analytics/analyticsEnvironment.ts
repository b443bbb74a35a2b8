import { runtimeConfig } from '../settings';

export type AnalyticsEnvironment = {
  appName?: string;
  appVersion?: string;
  apiEndpoint?: string;
  environment?: string;
  brand?: string;
};

/** Returns the app's name, version, API, environment and brand, which are sent with each event. */
export function readAnalyticsEnvironment(): AnalyticsEnvironment {
  const { APP_ID, APP_VERSION, API_ENDPOINT, ENVIRONMENT, BRAND } = runtimeConfig.settings;
  return {
    appName: APP_ID,
    appVersion: APP_VERSION,
    apiEndpoint: API_ENDPOINT,
    environment: ENVIRONMENT,
    brand: BRAND,
  };
}

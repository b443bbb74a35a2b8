/*
 * Loads the app's configuration from the cloud API with an anonymous request that describes the
 * brand, locale, region and installed app.
 */
import { deviceInfo } from '@/core/native';
import { stringifyQuery } from '@/core/query';
import { requestJson, serviceUrl } from '@/core/requests';
import { runtimeConfig } from '@/core/settings';
import type { AppConfig, ContentStatus } from './covidAppState';

export type AppConfigQuery = {
  locale: string;
  region: string | null;
  contentStatus?: ContentStatus;
};

export async function fetchAppConfig({
  locale,
  region,
  contentStatus,
}: AppConfigQuery): Promise<AppConfig> {
  const { BRAND } = runtimeConfig.settings;
  const query = stringifyQuery({
    brand: BRAND,
    locale,
    platform: deviceInfo.info.platform,
    region: region ?? undefined,
    includeDraftContent: contentStatus === 'draft' ? 'true' : undefined,
    version: deviceInfo.info.appVersion,
  });
  const reply = await requestJson<Partial<AppConfig>>(
    serviceUrl('cloudApi', `v1/ombrivo/appConfig?${query}`),
    { isAnonymous: true },
  );
  // Callers must handle the rejection, as there is no default configuration here.
  if (!reply.ok) throw new Error('fetchAppConfig failed');
  // Guarantees a `features` map, so that looking up a flag cannot fail on undefined.
  return { ...reply.body, features: reply.body.features ?? {} };
}

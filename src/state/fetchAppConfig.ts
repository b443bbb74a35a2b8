import { deviceInfo } from '@/core/native';
import { stringifyQuery } from '@/core/query';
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
  const { BRAND, CLOUD_API_ENDPOINT } = runtimeConfig.settings;
  const query = stringifyQuery({
    brand: BRAND,
    locale,
    platform: deviceInfo.info.platform,
    region: region ?? undefined,
    includeDraftContent: contentStatus === 'draft' ? 'true' : undefined,
    version: deviceInfo.info.appVersion,
  });
  const reply = await fetch(`${CLOUD_API_ENDPOINT}/api/v1/ombrivo/appConfig?${query}`);
  if (!reply.ok) throw new Error('fetchAppConfig failed');
  const config: Partial<AppConfig> = await reply.json();
  return { ...config, features: config.features ?? {} };
}

import { stringifyQuery } from '@/core/query';
import { runtimeConfig } from '@/core/settings';

export type AppVersion = {
  appName: string;
  env?: string;
  platform: string;
  version?: string;
};

export async function fetchAppUpdateAvailable(version: AppVersion): Promise<boolean> {
  const { CLOUD_API_ENDPOINT } = runtimeConfig.settings;
  const reply = await fetch(
    `${CLOUD_API_ENDPOINT}/api/v1/version/updateAvailable?${stringifyQuery(version)}`,
  );
  if (!reply.ok) throw new Error('fetchAppUpdateAvailable failed');
  const { updateAvailable }: { updateAvailable: boolean } = await reply.json();
  return updateAvailable;
}

/*
 * Asks the cloud API anonymously whether an app update is available, and throws on a failed reply,
 * so that false always comes from the server.
 */
import { stringifyQuery } from '@/core/query';
import { requestJson, serviceUrl } from '@/core/requests';

type AppVersion = {
  appName: string;
  env?: string;
  platform: string;
  version?: string;
};

export async function fetchAppUpdateAvailable(version: AppVersion): Promise<boolean> {
  const url = serviceUrl('cloudApi', `v1/version/updateAvailable?${stringifyQuery(version)}`);
  const reply = await requestJson<{ updateAvailable: boolean }>(url, { isAnonymous: true });
  if (!reply.ok) throw new Error('fetchAppUpdateAvailable failed');
  return reply.body.updateAvailable;
}

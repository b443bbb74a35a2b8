import { runtimeConfig } from '@/core/settings';
import { jsonHeaders } from '@/state';

/** The reply, or nothing when the back end refuses; without a network it rejects. */
export async function getFromCloud<Reply>(path: string): Promise<Reply | undefined> {
  const { CLOUD_API_ENDPOINT } = runtimeConfig.settings;
  const reply = await fetch(`${CLOUD_API_ENDPOINT}/api/v1/ombrivo/${path}`, {
    headers: jsonHeaders(),
  });
  return reply.ok ? reply.json() : undefined;
}

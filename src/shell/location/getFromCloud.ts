import { requestJson, serviceUrl } from '@/core/requests';

/** The reply, or nothing when the back end refuses; without a network it rejects. */
export async function getFromCloud<Reply>(path: string): Promise<Reply | undefined> {
  const reply = await requestJson<Reply>(serviceUrl('cloudApi', `v1/ombrivo/${path}`));
  return reply.ok ? reply.body : undefined;
}

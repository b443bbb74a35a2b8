import { requestJson, serviceUrl } from '@/core/requests';
import { isJsonObject, type JsonObject } from '@/vocabulary';

/**
 * The reply, or undefined for a 404. Rejects on any other status, without a network, and when the
 * reply has the wrong shape.
 */
export async function getFromCloud<Reply>(
  path: string,
  isValid: (body: JsonObject) => boolean,
): Promise<Reply | undefined> {
  const reply = await requestJson(serviceUrl('cloudApi', `v1/ombrivo/${path}`));
  if (!reply.ok && reply.status === 404) return undefined;
  if (!reply.ok) throw new Error(`The cloud API answered with status ${reply.status}`);
  if (isJsonObject(reply.body) && isValid(reply.body)) return reply.body as Reply;
  throw new Error('The cloud API answered in the wrong shape');
}

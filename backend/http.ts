import type { IncomingMessage, ServerResponse } from 'node:http';
import { buffer, text } from 'node:stream/consumers';
import { readMultipart } from './multipart';
import { json, Reply } from './reply';
import { Refusal } from './route';

/** The parsed JSON or multipart form; otherwise the text itself, and null without a body. */
export async function readBody(request: IncomingMessage): Promise<unknown> {
  const contentType = request.headers['content-type'] ?? '';
  if (contentType.startsWith('multipart/form-data')) {
    return readMultipart(new Uint8Array(await buffer(request)), contentType);
  }
  const content = await text(request);
  if (!content) return null;
  try {
    return JSON.parse(content);
  } catch {
    return content;
  }
}

export function send(response: ServerResponse, { status, headers, content }: Reply) {
  response.writeHead(status, { 'cache-control': 'no-store', ...headers });
  response.end(content);
}

export const errorBody = (message: string) => ({ message, issue: [{ diagnostics: message }] });

/** What `answer` gives, or why it refuses. */
export async function replyOf(answer: () => unknown): Promise<Reply> {
  try {
    const answered = await answer();
    return answered instanceof Reply ? answered : json(200, answered);
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return json(error.status, errorBody(error.message));
  }
}

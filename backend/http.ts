import type { IncomingMessage, ServerResponse } from 'node:http';
import { text } from 'node:stream/consumers';
import { json, Reply } from './reply';
import { Refusal } from './route';

/** What the JSON says; the text itself when it is none, and null without a body. */
export async function readBody(request: IncomingMessage): Promise<unknown> {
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

import type { IncomingMessage, ServerResponse } from 'node:http';
import { text } from 'node:stream/consumers';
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

export function sendText(response: ServerResponse, type: string, content: string) {
  response.writeHead(200, { 'content-type': type, 'cache-control': 'no-store' });
  response.end(content);
}

export function sendJson(response: ServerResponse, status: number, body: unknown = {}) {
  const isEmpty = status === 204 || status === 304;
  response.writeHead(status, { 'content-type': 'application/json', 'cache-control': 'no-store' });
  response.end(isEmpty ? undefined : JSON.stringify(body));
}

export const errorBody = (message: string) => ({ message, issue: [{ diagnostics: message }] });

/** What `answer` gives, or why it refuses. */
export async function replyOf(answer: () => unknown): Promise<{ status: number; body: unknown }> {
  try {
    return { status: 200, body: await answer() };
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return { status: error.status, body: errorBody(error.message) };
  }
}

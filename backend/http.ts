import type { IncomingMessage, ServerResponse } from 'node:http';
import { gzipSync } from 'node:zlib';
import { readMultipart } from './multipart';
import { json, Reply } from './reply';
import { Refusal } from './route';

const maxBodyBytes = 32 * 1024 * 1024;

async function readBytes(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  // Reads to the end even beyond the limit, because a client that is still sending would miss the
  // 413 response.
  for await (const chunk of request) {
    size += chunk.length;
    if (size <= maxBodyBytes) chunks.push(chunk);
  }
  if (size > maxBodyBytes) throw new Refusal(413, 'The body is larger than 32 MB');
  return Buffer.concat(chunks);
}

/** The parsed JSON or multipart form; otherwise the text itself, and null without a body. */
export async function readBody(request: IncomingMessage): Promise<unknown> {
  const contentType = request.headers['content-type'] ?? '';
  const body = await readBytes(request);
  if (contentType.startsWith('multipart/form-data')) {
    return readMultipart(new Uint8Array(body), contentType);
  }
  const content = body.toString();
  if (!content) return null;
  try {
    return JSON.parse(content);
  } catch {
    return content;
  }
}

// Keeps the compressed files of the app, so that each is compressed only once.
const compressed = new WeakMap<object, Buffer>();

function gzip(content: string | Uint8Array): Buffer {
  if (typeof content === 'string') return gzipSync(content);
  const result = compressed.get(content) ?? gzipSync(content);
  compressed.set(content, result);
  return result;
}

/** Sends the reply. Text of more than 1 KB is compressed if the client accepts gzip. */
export function send(response: ServerResponse, { status, headers, content }: Reply) {
  const isText = /text|json|xml/.test(headers['content-type'] ?? '');
  const accepts = /\bgzip\b/.test(response.req.headers['accept-encoding'] ?? '');
  const gzipped = isText && accepts && content && content.length > 1024 && gzip(content);
  response.writeHead(status, {
    'cache-control': 'no-store',
    ...headers,
    ...(isText && { vary: 'accept-encoding' }),
    ...(gzipped && { 'content-encoding': 'gzip' }),
  });
  response.end(gzipped || content);
}

export const errorBody = (message: string) => ({ message, issue: [{ diagnostics: message }] });

/**
 * The reply to a Refusal has its status and message. Any other error is logged and answered with
 * 500.
 */
export function errorReply(error: unknown): Reply {
  if (error instanceof Refusal) return json(error.status, errorBody(error.message));
  console.error(error);
  return json(500, errorBody('The back end failed unexpectedly'));
}

/** Calls `answer` and turns its result, or the error that it throws, into a Reply. */
export async function replyOf(answer: () => unknown): Promise<Reply> {
  try {
    const answered = await answer();
    return answered instanceof Reply ? answered : json(200, answered);
  } catch (error) {
    return errorReply(error);
  }
}

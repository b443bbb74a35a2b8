/** What a service returns if its answer is not JSON, or its status is not 200. */
export class Reply {
  readonly status: number;
  readonly headers: Record<string, string>;
  readonly content: string | Uint8Array;

  constructor(status: number, headers: Record<string, string>, content: string | Uint8Array = '') {
    this.status = status;
    this.headers = headers;
    this.content = content;
  }
}

export function json(status: number, body: unknown = {}): Reply {
  const isEmpty = status === 204 || status === 304;
  const content = isEmpty ? '' : JSON.stringify(body);
  return new Reply(status, { 'content-type': 'application/json' }, content);
}

export function bytes(
  content: string | Uint8Array,
  contentType: string,
  headers: Record<string, string> = {},
): Reply {
  return new Reply(200, { 'content-type': contentType, ...headers }, content);
}

/** Sends `markup` unchanged. The caller has to escape text from outside with `escapeHtml`. */
export function html(markup: string, status = 200): Reply {
  return new Reply(status, { 'content-type': 'text/html; charset=utf-8' }, markup);
}

export function redirect(location: string): Reply {
  return new Reply(302, { location });
}

export function escapeHtml(text: string): string {
  return text.replaceAll(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}

import { readdirSync, readFileSync, statSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { extname, join } from 'node:path';
import type { Brand } from './appConstants';
import { send } from './http';
import { Reply } from './reply';

/** The files of the built app by path. They stay in memory, so a later build cannot change them. */
export type AppFiles = ReadonlyMap<string, Buffer>;

const pages: Record<Brand, string> = {
  VELMORA: '/index.html',
  EV: '/index-EV.html',
  SOLVANE: '/index-SV.html',
};

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain; charset=utf-8',
  '.woff2': 'font/woff2',
  '.xml': 'application/xml',
};

export function readAppFiles(folder: string): AppFiles {
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  return new Map(
    names
      .filter((name) => statSync(join(folder, name)).isFile())
      .map((name) => [`/${name.replaceAll('\\', '/')}`, readFileSync(join(folder, name))]),
  );
}

/**
 * Sends the file at this path. Any other path is a screen of the app, so it gets the edition's HTML
 * page.
 */
export function sendAppFile(response: ServerResponse, files: AppFiles, brand: Brand, path: string) {
  const isFile = files.has(path) || /^\/(assets|code)\//.test(path);
  const name = isFile && path !== '/index.html' ? path : pages[brand];
  const content = files.get(name);
  if (!content) return send(response, new Reply(404, {}));
  const headers = {
    'content-type': types[extname(name)] ?? 'application/octet-stream',
    // Only file names in /code/ contain a hash of the content, so only these files can be cached
    // for good.
    'cache-control': name.startsWith('/code/') ? 'max-age=31536000, immutable' : 'no-cache',
  };
  return send(response, new Reply(200, headers, content));
}

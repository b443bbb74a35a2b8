import { readdirSync, readFileSync, statSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { extname, join } from 'node:path';
import type { Brand } from './appConstants';
import { send } from './http';
import { Reply } from './reply';

/** The built app by the paths of its files. It is read once, so a later build can't disturb it. */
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

/** Sends the file of that path. What is no file is a screen, so it gets the edition's page. */
export function sendAppFile(response: ServerResponse, files: AppFiles, brand: Brand, path: string) {
  const isFile = files.has(path) || /^\/(assets|code)\//.test(path);
  const name = isFile && path !== '/index.html' ? path : pages[brand];
  const content = files.get(name);
  if (!content) return send(response, new Reply(404, {}));
  const headers = {
    'content-type': types[extname(name)] ?? 'application/octet-stream',
    // Only the names of built code change with what is in it.
    'cache-control': name.startsWith('/code/') ? 'max-age=31536000, immutable' : 'no-cache',
  };
  return send(response, new Reply(200, headers, content));
}

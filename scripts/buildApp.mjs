import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { run } from './run.mjs';

const sources = [
  'src',
  'public',
  'index.html',
  'pdf-viewer.html',
  'scripts/compileEagerly.ts',
  'scripts/completeLicenses.ts',
  'scripts/hostPages.ts',
  'vite.config.ts',
  'package.json',
  'package-lock.json',
];
const builds = '.cache/builds';

function listFiles(path) {
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path)
    .sort()
    .flatMap((name) => listFiles(join(path, name)));
}

function fingerprint() {
  const hash = createHash('sha256');
  for (const file of sources.flatMap(listFiles)) {
    if (!/\.test\.tsx?$/.test(file)) hash.update(file).update(readFileSync(file));
  }
  return hash.digest('hex').slice(0, 16);
}

/**
 * Removes builds that are older than an hour. By then every command that uses one has read its
 * files.
 */
function removeOldBuilds() {
  const hourAgo = Date.now() - 3_600_000;
  for (const name of readdirSync(builds)) {
    const path = join(builds, name);
    if (statSync(path).mtimeMs < hourAgo) rmSync(path, { recursive: true, force: true });
  }
}

/**
 * Builds the app and returns the folder. If the sources have not changed, the earlier build is
 * reused. Each state of the sources has its own folder, so that commands can run at the same time.
 */
export async function buildApp() {
  const folder = join(builds, fingerprint());
  if (existsSync(folder)) return folder;

  const unfinished = `${folder}.${process.pid}`;
  // Vite allows only one build of a project at a time. `--bypass-lock` is safe here, because each
  // build has its own output folder. `npm run bench` needs the manifest. A published build has
  // none, because a manifest names the source files.
  const options = ['--outDir', unfinished, '--manifest', '--bypass-lock', '--logLevel', 'warn'];
  const built = await run(
    process.execPath,
    ['node_modules/vite/bin/vite.js', 'build', ...options],
    { env: { NODE_ENV: 'production' } },
  );
  if (!built) throw new Error('The app could not be built.');

  removeOldBuilds();
  try {
    renameSync(unfinished, folder);
  } catch (error) {
    // Another process may have built the same sources in the meantime.
    if (!existsSync(folder)) throw error;
    rmSync(unfinished, { recursive: true });
  }
  return folder;
}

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
  'scripts/fontLicenses.ts',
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

/** Whoever uses a build reads it at once, so an hour is long. */
function removeOldBuilds() {
  const hourAgo = Date.now() - 3_600_000;
  for (const name of readdirSync(builds)) {
    const path = join(builds, name);
    if (statSync(path).mtimeMs < hourAgo) rmSync(path, { recursive: true, force: true });
  }
}

/**
 * Builds the app, unless these very sources were built before, and gives the folder. Each state of
 * the sources has its own, so commands that run side by side don't disturb each other.
 */
export async function buildApp() {
  const folder = join(builds, fingerprint());
  if (existsSync(folder)) return folder;

  const unfinished = `${folder}.${process.pid}`;
  // Vite allows one build of a project at a time, but these never share an output folder.
  // The manifest is for `npm run bench`. It names the sources, so a published build has none.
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
    // Somebody else built the same at the same time.
    if (!existsSync(folder)) throw error;
    rmSync(unfinished, { recursive: true });
  }
  return folder;
}

import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function isExecutable(file) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

function fromPath(wanted) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return wanted.flatMap((name) => folders.map((folder) => join(folder, name))).find(isExecutable);
}

/** The browser for journeys and measurements. Debian's is installed where that is allowed. */
export async function findChromium() {
  const chosen = process.env.CHROMIUM_PATH;
  if (chosen && !isExecutable(chosen)) throw new Error(`CHROMIUM_PATH is no program: ${chosen}`);

  const found = chosen || fromPath(names);
  if (found) return found;

  if (process.getuid?.() === 0 && fromPath(['apt-get'])) {
    console.log('Installing Chromium');
    await run('apt-get', ['update', '-qq']);
    await run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium']);
    const installed = fromPath(names);
    if (installed) return installed;
  }
  throw new Error('Install Chromium, or name a browser of its family in CHROMIUM_PATH.');
}

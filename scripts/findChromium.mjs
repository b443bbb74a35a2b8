import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

const browsers = [
  // The headless shell comes first, because the full browser spends seconds on its own toolbar for
  // every test.
  ...(process.env.HEADED ? [] : ['chromium-headless-shell']),
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

function isProgram(file) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

function findProgram(...names) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
}

/**
 * Returns the path of the browser for journeys and measurements. If there is none and the user is
 * root, Chromium is installed with apt-get.
 */
export async function findChromium() {
  const chosen = process.env.CHROMIUM_PATH;
  if (chosen && !isProgram(chosen)) throw new Error(`CHROMIUM_PATH names no program: ${chosen}`);
  const found = chosen || findProgram(...browsers);
  if (found) return found;

  if (process.getuid?.() === 0 && findProgram('apt-get')) {
    console.log('Installing Chromium');
    const quietly = { env: { DEBIAN_FRONTEND: 'noninteractive' }, onOutput: () => {} };
    await run('apt-get', ['update'], quietly);
    const install = (name) => run('apt-get', ['install', '-y', name, 'fonts-liberation'], quietly);
    if (!(await install('chromium-headless-shell'))) await install('chromium');
  }
  const installed = findProgram(...browsers);
  if (!installed) {
    throw new Error('Install Chromium, or set CHROMIUM_PATH to a browser of its family.');
  }
  return installed;
}

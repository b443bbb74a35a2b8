import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

const fullBrowsers = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

// The headless shell comes first, because the full browser spends seconds on its own toolbar for
// every test.
const browsers = process.env.HEADED ? fullBrowsers : ['chromium-headless-shell', ...fullBrowsers];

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
 * Returns the path of the browser for journeys and measurements. With `restoresPages` it is a full
 * browser, because the headless shell never restores a page from the back/forward cache. If there is
 * none and the user is root, Chromium is installed with apt-get.
 */
export async function findChromium({ restoresPages = false } = {}) {
  const chosen = process.env.CHROMIUM_PATH;
  if (chosen && !isProgram(chosen)) throw new Error(`CHROMIUM_PATH names no program: ${chosen}`);
  const suitable = restoresPages ? fullBrowsers : browsers;
  const found = chosen || findProgram(...suitable);
  if (found) return found;

  if (process.getuid?.() === 0 && findProgram('apt-get')) {
    console.log('Installing Chromium');
    const quietly = { env: { DEBIAN_FRONTEND: 'noninteractive' }, onOutput: () => {} };
    await run('apt-get', ['update'], quietly);
    // Waits for another installation that is under way.
    const options = ['-y', '-o', 'DPkg::Lock::Timeout=300'];
    const install = (name) =>
      run('apt-get', ['install', ...options, name, 'fonts-liberation'], quietly);
    if (!(await install(suitable[0]))) await install('chromium');
  }
  const installed = findProgram(...suitable);
  if (!installed) {
    throw new Error(
      'A Chromium browser is needed. Install it (on Debian and Ubuntu the package is called "chromium"), or set CHROMIUM_PATH to a browser of its family.',
    );
  }
  return installed;
}

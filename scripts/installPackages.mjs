import { readFileSync } from 'node:fs';
import { run } from './run.mjs';

const readPackages = (file) => JSON.parse(readFileSync(file, 'utf8')).packages;

/** npm writes `.package-lock.json` last, so the file is missing after a failed installation. */
function readInstalled() {
  try {
    return readPackages('node_modules/.package-lock.json');
  } catch {
    return {};
  }
}

function isInstalled() {
  const installed = readInstalled();
  return Object.entries(readPackages('package-lock.json')).every(
    ([path, { version, optional }]) =>
      // The entry with an empty path is the project itself. Optional packages may be missing,
      // because some are for other platforms.
      path === '' || (optional && !installed[path]) || installed[path]?.version === version,
  );
}

/** Whether Vite supports this version of Node. `package.json` names the same versions. */
function isNodeSupported() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  return (major === 20 && minor >= 19) || (major === 22 && minor >= 12) || major > 22;
}

/** Installs the packages in the lock file, unless exactly these versions are installed. */
export async function installPackages() {
  if (!isNodeSupported()) {
    throw new Error(`Node 20.19, 22.12 or newer is needed; this is ${process.versions.node}.`);
  }
  if (isInstalled()) return;

  console.log('Installing packages');
  if (!(await run('npm', ['ci', '--include=dev', '--no-audit', '--no-fund']))) {
    throw new Error('The packages could not be installed.');
  }
}

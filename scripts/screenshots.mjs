// Takes the README's row of screenshots from the real app.
import { alias } from './alias.mjs';
import { buildApp } from './buildApp.mjs';
import { command } from './command.mjs';
import { installPackages } from './installPackages.mjs';

command(async () => {
  await installPackages();
  const appFolder = await buildApp();

  // Vite is imported here and not at the top, because a static import is resolved before
  // `installPackages` runs and would fail while the packages are absent.
  const { runnerImport } = await import('vite');
  const options = { logLevel: 'error', resolve: { alias } };
  const { module } = await runnerImport('./scripts/takeScreenshots.ts', options);
  await module.takeScreenshots(appFolder, 'docs/screens.png');
});

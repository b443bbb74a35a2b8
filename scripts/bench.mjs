/*
 * Installs the packages and builds the app, then measures the budgets of that build.
 */
import { alias } from './alias.mjs';
import { buildApp } from './buildApp.mjs';
import { command } from './command.mjs';
import { installPackages } from './installPackages.mjs';

command(async () => {
  await installPackages();
  const appFolder = await buildApp();

  // Imported only here, because Vite may have just been installed.
  const { runnerImport } = await import('vite');
  const { module } = await runnerImport('./bench/main.ts', {
    logLevel: 'error',
    resolve: { alias },
  });
  await module.measureBudgets(appFolder);
});

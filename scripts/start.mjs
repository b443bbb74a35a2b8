/*
 * Builds the app and serves it together with its backend on one port until a signal stops the
 * server. The settings are read first, so a bad `BRAND` or `PORT` throws before the slower install
 * and build begin.
 */
import { alias } from './alias.mjs';
import { buildApp } from './buildApp.mjs';
import { command } from './command.mjs';
import { installPackages } from './installPackages.mjs';
import { readServerSettings } from './serverSettings.mjs';

command(async () => {
  const { brand, port, control } = readServerSettings();
  await installPackages();
  const folder = await buildApp();

  const { runnerImport } = await import('vite');
  const { module } = await runnerImport('./backend/index.ts', {
    logLevel: 'error',
    resolve: { alias },
  });
  const backend = module.createBackend({ brand, control });
  const server = await module.serveApp(backend, module.readAppFiles(folder), port);
  console.log(`${brand} is ready at ${server.url}`);

  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => server.stop());
});

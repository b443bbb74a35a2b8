/*
 * Starts Vite's development server with the local back end inside it, so that pages and back end
 * share one port.
 */
import { command } from './command.mjs';
import { installPackages } from './installPackages.mjs';
import { readServerSettings } from './serverSettings.mjs';

command(async () => {
  const { brand, port, control } = readServerSettings();
  await installPackages();

  const { createServer } = await import('vite');
  const vite = await createServer({
    server: { port, strictPort: true },
    plugins: [
      {
        name: 'local-back-end',
        async configureServer(server) {
          const { createBackend } = await server.ssrLoadModule('/backend/index.ts');
          const backend = createBackend({ brand, control });
          await backend.attachSocket(server.httpServer);
          // Runs before Vite's own middlewares. Requests that the back end leaves unanswered go on
          // to Vite, and a rejection reaches `next` as an error.
          server.middlewares.use((request, response, next) => {
            backend.handle(request, response).then((isAnswered) => isAnswered || next(), next);
          });
        },
      },
    ],
  });
  await vite.listen();
  console.log(`${brand} is ready at http://localhost:${vite.httpServer.address().port}`);

  // With `once`, a repeated signal ends the process even if closing hangs.
  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => vite.close());
});

/*
 * Starts a back end for one brand and serves the app from it, returning its controls so that a
 * test can interrupt the server.
 */
import { type AppFiles, createBackend, serveApp } from '../../backend';
import type { Brand } from '../../backend/appConstants';

export type JourneyBackend = Awaited<ReturnType<typeof startJourneyBackend>>;

export async function startJourneyBackend(brand: Brand, appFiles: AppFiles) {
  const backend = createBackend({ brand, control: true });
  let server = await serveApp(backend, appFiles);
  const { port, url } = server;

  return {
    url,
    ...backend.controls,
    /** Stops the server until `start` is called. The data is kept. */
    stop: () => server.stop(),
    async start() {
      // Takes the first port again, so that `url` stays valid.
      server = await serveApp(backend, appFiles, port);
    },
  };
}

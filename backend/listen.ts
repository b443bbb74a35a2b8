import { createServer, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';

/** Serves on the port, or on a free one for 0. */
export async function listen(listener: RequestListener, port: number) {
  const server = createServer(listener);
  await new Promise<void>((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      const isTaken = error.code === 'EADDRINUSE';
      reject(isTaken ? new Error(`Port ${port} is taken: choose another with PORT.`) : error);
    });
    server.listen(port, resolve);
  });
  const { port: actualPort } = server.address() as AddressInfo;

  return {
    port: actualPort,
    url: `http://localhost:${actualPort}`,
    /** Connections that are still open end at once. */
    async stop() {
      const closed = new Promise((resolve) => server.close(resolve));
      server.closeAllConnections();
      await closed;
    },
  };
}

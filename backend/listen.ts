import { createServer, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';

/**
 * Listens on the port; 0 selects a free one. Only this machine can connect, unless `HOST` is set.
 */
export async function listen(listener: RequestListener, port: number) {
  const { HOST } = process.env;
  const server = createServer(listener);
  await new Promise<void>((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      const isTaken = error.code === 'EADDRINUSE';
      reject(isTaken ? new Error(`Port ${port} is taken: choose another with PORT.`) : error);
    });
    server.listen(port, HOST || '127.0.0.1', resolve);
  });
  const { port: actualPort, address } = server.address() as AddressInfo;
  const hostName = !HOST || ['0.0.0.0', '::'].includes(HOST) ? 'localhost' : HOST;

  return {
    server,
    port: actualPort,
    address,
    url: `http://${hostName}:${actualPort}`,
    /** Connections that are still open end at once. */
    async stop() {
      const closed = new Promise((resolve) => server.close(resolve));
      server.closeAllConnections();
      await closed;
    },
  };
}

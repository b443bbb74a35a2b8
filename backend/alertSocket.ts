import type { Server as HttpServer } from 'node:http';
import { createRequire } from 'node:module';
import type { Server } from 'socket.io';
import { AlertDatabaseUpdate } from '@/vocabulary';

/** Notifies every open alerts banner when the alerts have changed. */
export function createAlertSocket() {
  let socketServer: Server | undefined;
  return {
    /** Accepts connections on `server`. Resolves with a function that closes all open sockets. */
    async attach(server: HttpServer) {
      // Loaded here and not at the top, because unit tests need no socket. `import()` would fail
      // under `npm start`: Vite's module runner is closed by then.
      const socketIo: typeof import('socket.io') = createRequire(import.meta.url)('socket.io');
      const attached = new socketIo.Server(server, {
        transports: ['websocket'],
        serveClient: false,
        // The Vite development server has its own WebSocket on this port, which must stay open.
        destroyUpgrade: false,
      });
      socketServer = attached;
      const upgraded = new Set<{ destroy: () => void }>();
      server.on('upgrade', (_request, connection) => {
        upgraded.add(connection.once('close', () => upgraded.delete(connection)));
      });
      return () => {
        for (const connection of upgraded) connection.destroy();
      };
    },
    announceChange: () => socketServer?.emit(AlertDatabaseUpdate.reload),
  };
}

import { type AppFiles, sendAppFile } from './appFiles';
import type { Backend } from './createBackend';
import { errorReply, send } from './http';
import { listen } from './listen';

/** Serves the app and the back end on one port. With port 0 the system selects a free one. */
export async function serveApp(backend: Backend, files: AppFiles, port = 0) {
  const { server, stop, ...location } = await listen(async (request, response) => {
    try {
      if (await backend.handle(request, response)) return;
      sendAppFile(response, files, backend.brand, request.url?.split('?')[0] ?? '/');
    } catch (error) {
      send(response, errorReply(error));
    }
  }, port);
  const closeSockets = await backend.attachSocket(server);
  return {
    ...location,
    stop() {
      // The server's own `stop` waits for open WebSocket connections without closing them.
      closeSockets();
      return stop();
    },
  };
}

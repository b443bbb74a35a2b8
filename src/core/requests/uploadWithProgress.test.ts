/*
 * Uploads to a real HTTP server on the same machine and checks the first and the last event of the
 * channel. The path of the URL tells the server how to respond: `/400` gives status 400, and `/0`
 * drops the connection. Progress events between the two are not checked, because their number can
 * vary.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { END } from 'redux-saga';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type UploadEvent, uploadWithProgress } from './uploadWithProgress';

let server: Server;

beforeAll(async () => {
  server = createServer((request, response) => {
    const status = Number(request.url?.slice(1));
    // Closing the connection without a response leaves the `xhr` with status 0.
    if (status === 0) return request.socket.destroy();
    const answer = { message: 'File too large', authorization: request.headers.authorization };
    // The `Authorization` header makes a browser ask for permission with an OPTIONS request first.
    // That one must succeed even if the upload itself is to fail with 400.
    response.writeHead(request.method === 'OPTIONS' ? 204 : status, {
      'Access-Control-Allow-Origin': '*',
      'Access-Control-Allow-Headers': 'authorization, content-type',
    });
    // Status 200 comes with a body that cannot be parsed, which must still count as a success,
    // with empty data.
    return response.end(status === 200 ? 'no JSON' : JSON.stringify(answer));
  });
  // Port 0 lets the system pick a free port, which `upload` then reads from the server.
  await new Promise<void>((resolve) => server.listen(0, resolve));
});

afterAll(() => server.close());

function upload(status: number) {
  const { port } = server.address() as AddressInfo;
  const body = new FormData();
  body.append('file', new Blob(['picture']));
  const headers = { Authorization: 'Bearer secret', 'Content-Type': 'ours' };
  return uploadWithProgress(`http://localhost:${port}/${status}`, { headers, body });
}

/**
 * Collects the events until the channel ends. `take` delivers a single event, so `next` registers
 * itself again after each one.
 */
function readAll(channel: ReturnType<typeof upload>): Promise<UploadEvent[]> {
  const events: UploadEvent[] = [];
  return new Promise((resolve) => {
    const next = () =>
      channel.take((event: UploadEvent | END) => {
        if (event === END) return resolve(events);
        events.push(event as UploadEvent);
        next();
      });
    next();
  });
}

const message = 'File too large';

test.each([
  {
    status: 201,
    outcome: { success: true, responseData: { message, authorization: 'Bearer secret' } },
  },
  { status: 200, outcome: { success: true, responseData: {} } },
  { status: 400, outcome: { error: { message } } },
  { status: 0, outcome: { error: { message: 'Upload Failed' } } },
])('uploadWithProgress ends with $outcome for status $status', async ({ status, outcome }) => {
  const events = await readAll(upload(status));
  expect(events[0]).toHaveProperty('xhr');
  expect(events.at(-1)).toMatchObject(outcome);
});

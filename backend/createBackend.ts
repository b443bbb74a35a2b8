/*
 * Answers the app's calls from memory and lets tests steer the answers. `handle` sorts requests by
 * path: settings and pictures are sent at once, control calls go to `answerControl`, and service
 * calls go through `serve`, which records them, applies a simulated fault and otherwise asks the
 * services. The data, faults and records are variables shared by all these functions. They are
 * read anew for each request, so a reset or a replaced collection takes effect without a restart.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { createAlertSocket } from './alertSocket';
import type { Brand } from './appConstants';
import { requireFields, requireFound } from './checks';
import { type Collections, startingCollections } from './collections';
import { environmentScript } from './environmentScript';
import { type Fault, replaceMember, takeFault } from './faults';
import { errorBody, readBody, replyOf, send } from './http';
import { accountOfIdToken, issueIdToken } from './identity/idToken';
import { pictures } from './pictures';
import { bytes, json } from './reply';
import { Refusal } from './route';
import { answerCall } from './services';

/**
 * Serves both as the log entry that tests read and as the input of `answerRequest`.
 */
type RecordedRequest = {
  method: string;
  /** The path of the requested URL, still encoded and without the query. */
  path: string;
  query: Record<string, string | string[]>;
  headers: IncomingMessage['headers'];
  body: unknown;
  /** Null until the response is sent. It stays null if a fault drops the request. */
  status: number | null;
};

export type Backend = ReturnType<typeof createBackend>;

/**
 * The name must end at a slash or at the end of the path: '/feed' and '/Feed/categories' are
 * services, '/feedback' is not.
 */
const isService = (path: string) =>
  /^\/(api|cloud\/api|drugs|feed|identity|tiles|website)(\/|$)/i.test(path);

function readQuery(query: URLSearchParams): RecordedRequest['query'] {
  return Object.fromEntries(
    [...query.keys()].map((name) => {
      // A name that occurs once gives a string, a repeated one an array: '_id=a&_id=b' becomes `{
      // _id: ['a', 'b'] }`.
      const [first = '', ...others] = query.getAll(name);
      return [name, others.length > 0 ? [first, ...others] : first];
    }),
  );
}

/** A local replacement for all services that the app calls, with its data in memory. */
export function createBackend({ brand, control = false }: { brand: Brand; control?: boolean }) {
  let collections = startingCollections(brand);
  let faults: Fault[] = [];
  let requests: RecordedRequest[] = [];
  const alertSocket = createAlertSocket();

  const controls = {
    reset() {
      collections = startingCollections(brand);
      faults = [];
      requests = [];
    },
    /** Every request to the services so far, oldest first. */
    requests: () => requests,
    /** Adds simulated failures, which precede earlier ones. An empty array removes all of them. */
    faults(added: Fault[]) {
      // Copied, so that the back end shares no fault object with the caller.
      faults = added.length > 0 ? [...structuredClone(added), ...faults] : [];
    },
    /** Replaces whole collections. */
    data(replaced: Partial<Collections>) {
      // Checked before anything is replaced, so a refused call leaves all collections as they
      // were.
      const unknown = Object.keys(replaced).filter((name) => !Object.hasOwn(collections, name));
      if (unknown.length > 0) throw new Refusal(400, `No such collection: ${unknown.join(', ')}`);
      collections = { ...collections, ...structuredClone(replaced) };
      // Comes after the replacement, so that a banner that reloads at once gets the new alerts. An
      // empty array is announced too.
      if (replaced.alerts) alertSocket.announceChange();
    },
    /**
     * Returns an id token without a sign-in. With a negative `expiresIn` the token has already
     * expired.
     */
    token(email: string, expiresIn?: number) {
      const account = requireFound(collections.accounts.find((known) => known.email === email));
      return issueIdToken(account, { expiresIn });
    },
  };

  function answerControl(call: string, body: unknown): unknown {
    switch (call) {
      case 'POST /__control/reset':
        return controls.reset();
      case 'GET /__control/requests':
        return controls.requests();
      case 'POST /__control/faults':
        // Accepts one fault or an array of them. An empty array stays empty and so removes all
        // faults.
        return controls.faults([body].flat() as Fault[]);
      case 'POST /__control/data':
        return controls.data(body as Partial<Collections>);
      case 'POST /__control/token': {
        const { email, expiresIn } = requireFields(body, 'email');
        return { token: controls.token(String(email), expiresIn as number | undefined) };
      }
      default:
        throw new Refusal(404, `No such control call: ${call}`);
    }
  }

  function answerRequest({ method, path, headers, body }: RecordedRequest, query: URLSearchParams) {
    // The query wins over the header. Whatever does not start with 'fr' becomes English: 'fr-CA'
    // gives 'fr', 'de' gives 'en'.
    const language = query.get('locale') ?? headers['accept-language'] ?? '';
    const token = /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1] ?? '';
    return answerCall(method, path, {
      query,
      body,
      account: accountOfIdToken(token, collections.accounts),
      origin: `http://${headers.host}`,
      locale: language.startsWith('fr') ? 'fr' : 'en',
      brand,
      collections,
    });
  }

  async function serve(request: IncomingMessage, response: ServerResponse, path: string) {
    // `path` is the URL up to the question mark, so the rest is the query or nothing.
    const query = new URLSearchParams(request.url?.slice(path.length));
    const record: RecordedRequest = {
      method: request.method ?? 'GET',
      path,
      query: readQuery(query),
      headers: request.headers,
      body: await readBody(request),
      status: null,
    };
    // Recorded before the fault and the answer, so a dropped request is listed too. The status is
    // filled in later on this same object.
    if (control) requests.push(record);

    const fault = takeFault(faults, record.method, path);
    if (fault?.delayMs) await wait(fault.delayMs);
    if (fault?.drop) {
      request.socket.destroy();
      return;
    }
    // A status or a body is enough to skip the service, which then changes no data. A fault with
    // only `status: 503` sends a standard error body, one with only a body gets status 200.
    const isAnsweredByFault = fault?.status !== undefined || fault?.body !== undefined;
    const reply = isAnsweredByFault
      ? json(fault.status ?? 200, fault.body ?? errorBody('Unavailable'))
      : await replyOf(async () => {
          const answer = await answerRequest(record, query);
          return fault?.replaced ? replaceMember(answer, fault.replaced) : answer;
        });
    record.status = reply.status;
    send(response, reply);
  }

  /**
   * Answers a request for the services, settings or sample pictures. Returns false for any other
   * path.
   */
  async function handle(request: IncomingMessage, response: ServerResponse): Promise<boolean> {
    const path = request.url?.split('?')[0] ?? '/';
    if (path === '/environment.js') {
      send(response, bytes(environmentScript(brand, collections.settings), 'text/javascript'));
    } else if (pictures[path]) {
      // A canvas may only read a picture from another origin with this header.
      const headers = { 'access-control-allow-origin': '*' };
      send(response, bytes(pictures[path], 'image/svg+xml', headers));
    } else if (control && path.startsWith('/__control/')) {
      // Control calls bypass `serve`, so they are not recorded and no fault can block a reset.
      const body = await readBody(request);
      const reply = await replyOf(() => answerControl(`${request.method} ${path}`, body));
      send(response, reply);
    } else if (isService(path)) {
      // Set before the branches below, so that simulated errors carry these headers as well.
      // Otherwise a browser would hide their status from an app on another origin.
      response.setHeader('access-control-allow-origin', '*');
      response.setHeader('access-control-allow-headers', 'authorization, content-type');
      response.setHeader('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE');
      // A browser's preflight request is answered here, so it is not recorded and does not use up
      // a fault meant for the real request.
      if (request.method === 'OPTIONS') send(response, json(204));
      else await serve(request, response, path);
    } else {
      return false;
    }
    return true;
  }

  return { brand, controls, handle, attachSocket: alertSocket.attach };
}

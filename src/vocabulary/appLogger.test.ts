/*
 * Sends errors, records and strings through the real `appLogger` and searches what arrives at a
 * replaced `console.error`. The token given to `setLoggerToken` outlives a call, so the test that
 * sets it also clears it.
 */
import { expect, test, vi } from 'vitest';
import { appLogger, setLoggerToken } from './appLogger';

/** Logs an error and returns everything that reached the console. */
function logged(...given: [unknown, string?]): string {
  // The spy takes effect because `appLogger` looks up the console method at each call, not when it
  // is created.
  const write = vi.spyOn(console, 'error').mockImplementation(() => {});
  appLogger.error(...given);
  // `JSON.stringify` omits an error's message and cause and throws on a cycle, so the tests pass
  // only if the logger has turned its input into plain data.
  return JSON.stringify(write.mock.lastCall);
}

test('appLogger logs the message together with the error, its cause and its fields', () => {
  const error = Object.assign(new Error('no answer', { cause: new Error('offline') }), {
    status: 503,
  });
  const text = logged(error, 'failed to save device info');
  for (const part of ['failed to save device info', 'no answer', 'offline', '503']) {
    expect(text).toContain(part);
  }
});

const secret = 's3cr3t-value';
const signed = 'eyJhbGciOiJub25lIn0.eyJzdWIiOiJhbmEifQ.c2ln';

test.each([
  ['a header field', { headers: { Authorization: `Bearer ${secret}`, cookie: secret } }],
  ['a nested header', { error: { response: { config: { headers: { authorization: secret } } } } }],
  ['a Headers object', { headers: new Headers({ authorization: secret }) }],
  ['a URL in an error', new Error(`GET /login#id_token=${secret}&access_token=${secret} failed`)],
  ['an invitation URL', `No route for /token/${secret}/confirm`],
  ['a header in a string', `authorization: Bearer ${secret}`],
  ['a token field', { id_token: secret, accessToken: secret, password: secret }],
])('appLogger hides the secret in %s', (_name, given) => {
  expect(logged(given, 'failed')).not.toContain(secret);
});

// The word "opaque" has no recognisable format, so only the registered token can cause it to be
// hidden. The signed token must be hidden even when none is registered.
test("appLogger hides the session's token in any format, and other signed tokens", () => {
  setLoggerToken('opaque');
  expect(logged('sent opaque')).not.toContain('opaque');
  setLoggerToken(false);
  expect(logged('sent opaque')).toContain('opaque');
  expect(logged(`sent ${signed}`)).not.toContain(signed);
});

test('appLogger logs the message and does not throw for circular or unreadable objects', () => {
  const circular: { self?: unknown } = {};
  circular.self = circular;
  const hostile = {
    get field() {
      throw new Error('no');
    },
  };
  expect(logged(circular, 'circular')).toContain('circular');
  expect(logged(hostile, 'hostile')).toContain('hostile');
});

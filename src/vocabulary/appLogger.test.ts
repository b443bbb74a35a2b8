import { expect, test, vi } from 'vitest';
import { appLogger, setLoggerToken } from './appLogger';

/** All that a reader of the console could see of one call. */
function logged(...given: [unknown, string?]): string {
  const write = vi.spyOn(console, 'error').mockImplementation(() => {});
  appLogger.error(...given);
  return JSON.stringify(write.mock.lastCall);
}

test('the error stands beside the message, with its cause and its fields', () => {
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
  ['a header', { headers: { Authorization: `Bearer ${secret}`, cookie: secret } }],
  ['a deep header', { error: { response: { config: { headers: { authorization: secret } } } } }],
  ['a fetch header', { headers: new Headers({ authorization: secret }) }],
  ['an address', new Error(`GET /login#id_token=${secret}&access_token=${secret} failed`)],
  ['an invitation', `No route for /token/${secret}/confirm`],
  ['a header in a text', `authorization: Bearer ${secret}`],
  ['a field', { id_token: secret, accessToken: secret, password: secret }],
])('%s is logged without its secret', (_name, given) => {
  expect(logged(given, 'failed')).not.toContain(secret);
});

test("the session's token never shows, whatever it looks like", () => {
  setLoggerToken('opaque');
  expect(logged('sent opaque')).not.toContain('opaque');
  setLoggerToken(false);
  expect(logged('sent opaque')).toContain('opaque');
  expect(logged(`sent ${signed}`)).not.toContain(signed);
});

test('whatever is given, it logs the message and never throws', () => {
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

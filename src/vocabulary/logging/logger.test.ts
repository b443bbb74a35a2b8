// @vitest-environment happy-dom
import { expect, onTestFinished, test, vi } from 'vitest';
import { errSerializer, makeTestLogger, named, reqSerializer } from '..';

/**
 * The returned array starts empty and fills as the test logs, so this must be called before the
 * first log call. The listener is removed when the test finishes; otherwise it would go on
 * collecting events from later tests.
 */
function listen() {
  const events: unknown[] = [];
  const onEvent = (event: Event) => events.push((event as CustomEvent).detail);
  window.addEventListener('LogEvent', onEvent);
  onTestFinished(() => window.removeEventListener('LogEvent', onEvent));
  return events;
}

test('a named logger writes and publishes records from the level "info" up', () => {
  const events = listen();
  const info = vi.spyOn(console, 'info').mockImplementation(() => {});
  const debug = vi.spyOn(console, 'debug');
  const facts = named('FACTS').child({ run: 2 });
  facts.debug('Dropped');
  facts.info({ duration: 5 }, 'Exported');

  expect(debug).not.toHaveBeenCalled();
  // The console gets the message first, then bindings and fields merged into one object. The event
  // below keeps them apart, with one bindings entry per `child` call.
  expect(info.mock.calls).toEqual([['Exported', { name: 'FACTS', run: 2, duration: 5 }]]);
  expect(events).toEqual([
    {
      level: 'info',
      ts: expect.any(Number),
      messages: [{ duration: 5 }, 'Exported'],
      bindings: [{ name: 'FACTS' }, { run: 2 }],
    },
  ]);
});

test('a logger removes secrets from the console and the event, but not from the error itself', () => {
  const events = listen();
  const written = vi.spyOn(console, 'error').mockImplementation(() => {});
  // `email` lies on the path that `defaultOpts` redacts once the error is logged as `err`. It is
  // six levels down, where an object would be cut to '…' but a string is still kept.
  const response = {
    config: { headers: { Authorization: 'hush-header' } },
    request: { _data: { email: 'hush@example.org' } },
  };
  const channel = named('test');
  // `fatal` also goes to `console.error`, so one spy sees all three calls.
  channel.fatal(Object.assign(new Error('Refused'), { originalError: { response } }), 'Failed');
  channel.error({ req: { url: '/view?token=hush&page=2', user: { sub: 'user-1' } } }, 'Failed');
  // The key `valueString` does not look secret, so this passes only because an Endpoint is
  // replaced as a whole.
  channel.error({ found: { resourceType: 'Endpoint', extension: [{ valueString: 'hush' }] } });

  for (const text of [JSON.stringify(events), JSON.stringify(written.mock.calls)]) {
    expect(text).not.toContain('hush');
    expect(text).toContain('"email":"[REDACTED]"');
    expect(text).toContain('"auth_token":"user-1"');
  }
  expect(response.request._data.email).toBe('hush@example.org');
});

test('the test logger collects lines until it is reset', () => {
  const collected = makeTestLogger();
  collected.logger.info('Forgotten');
  collected.reset();
  collected.logger.warn(Object.assign(new RangeError('Too far'), { code: 7 }), 'Skipped');
  // Parsing works only if `output` holds a single line, which also proves that `reset` dropped the
  // first one.
  expect(JSON.parse(collected.output)).toMatchObject({
    v: 1,
    level: 'warn',
    msg: 'Skipped',
    err: { type: 'RangeError', message: 'Too far', stack: expect.any(String), code: 7 },
  });
});

test('logging does not throw when a serialiser does', () => {
  const reported = vi.spyOn(console, 'error').mockImplementation(() => {});
  makeTestLogger().logger.info({ req: { url: 'http://[' } }, 'Asked');
  expect(reported).toHaveBeenCalledWith('A log record could not be written', expect.anything());
});

test('errSerializer omits references to enclosing errors and the config of HTTP errors', () => {
  const outer = Object.assign(new Error('outer'), { config: 'kept' });
  const inner = Object.assign(new Error('inner'), { outer, isAxiosError: true, config: {} });
  // `self` and `inner.outer` point back to an enclosing error and are dropped. `second` repeats
  // `first` but does not enclose it, so it is serialised again.
  Object.assign(outer, { self: outer, first: inner, second: inner });

  const common = { type: 'Error', stack: expect.any(String) };
  const nested = { ...common, message: 'inner', isAxiosError: true };
  expect(errSerializer(outer)).toEqual({
    ...common,
    message: 'outer',
    config: 'kept',
    first: nested,
    second: nested,
  });
  expect(errSerializer('text')).toBe('text');
});

test.each([
  { socket: '127.0.0.1', forwarded: undefined, ip: '127.0.0.1' },
  { socket: '::ffff:10.0.0.1', forwarded: '1.1.1.1, 8.8.8.8, 172.31.0.9', ip: '8.8.8.8' },
  { socket: '172.32.0.1', forwarded: '8.8.8.8', ip: '172.32.0.1' },
  { socket: '::1', forwarded: '192.168.0.2, fd00::1, fe80::1', ip: '192.168.0.2' },
])('reqSerializer returns client address $ip for socket $socket', ({ socket, forwarded, ip }) => {
  const request = {
    url: '/a/b?c=1',
    socket: { remoteAddress: socket },
    headers: { 'x-forwarded-for': forwarded },
  };
  // `toEqual` ignores undefined properties, so the absent method, user agent and other fields need
  // no mention.
  expect(reqSerializer(request)).toEqual({ path: '/a/b', query: 'c=1', ip });
});

/*
 * Checks that `parsePersistedState` throws on files of the wrong shape and drops session keys from
 * the others.
 */
import { expect, test } from 'vitest';
import { parsePersistedState } from './persistedState';

test.each([
  'not JSON',
  'null',
  '{"appStorage":{}}',
  '{"localStorage":{}}',
  '{"localStorage":{},"appStorage":[]}',
  '{"localStorage":{"a":{}},"appStorage":{}}',
])('parsePersistedState refuses %s', (text) => {
  expect(() => parsePersistedState(text)).toThrow();
});

test('parsePersistedState reads an older export and leaves out its tokens and session', () => {
  // Only `deviceUuid` may survive. The random UUID stands for a sign-in record, which has to be
  // recognised by its key alone.
  const localStorage = {
    deviceUuid: 'kept',
    id_token: 'planted',
    access_token: 'planted',
    signOutMark: 'foreign',
    'redCheckIn-hash': '{"date":"2021-03-05T10:00:00.000Z"}',
    [crypto.randomUUID()]: '{"nonce":"planted"}',
  };
  expect(parsePersistedState(JSON.stringify({ localStorage, persistStorage: { a: 'b' } }))).toEqual(
    {
      localStorage: { deviceUuid: 'kept' },
      appStorage: { a: 'b' },
    },
  );
});

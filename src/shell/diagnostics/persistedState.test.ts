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
  const localStorage = {
    deviceUuid: 'kept',
    id_token: 'planted',
    access_token: 'planted',
    signOutMark: 'foreign',
    [crypto.randomUUID()]: '{"nonce":"planted"}',
  };
  expect(parsePersistedState(JSON.stringify({ localStorage, persistStorage: { a: 'b' } }))).toEqual(
    {
      localStorage: { deviceUuid: 'kept' },
      appStorage: { a: 'b' },
    },
  );
});

/*
 * Checks that persisted entries round-trip, that discarded entries stay hidden, and that the local
 * storage helpers cope with damaged text and a full storage. Local storage, which also holds the
 * discard marks, is emptied before each test. `persistStorage` is imported inside its test, once
 * the globals are set, while `withDiscard` wraps an in-memory map with slow writes and failing
 * removals.
 */
import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { delay } from '@/fhir';
import { playNativeShell } from '@/testing/nativeShellDouble';
import { readLocalStorage, useLocalStorage } from './localStorage';
import { withDiscard } from './withDiscard';

beforeEach(() => {
  localStorage.clear();
  // Makes the `import` of `persistStorage` run that module anew for each row, instead of returning
  // the instance made for the previous environment.
  vi.resetModules();
});
afterEach(() => globalThis.nativeShell?.remove());

test.each([
  { where: 'on the device', settings: { PERSIST_CACHE: true }, isNative: true },
  { where: 'in the tab without PERSIST_CACHE', settings: {}, isNative: false },
])('persistStorage keeps entries $where', async ({ settings, isNative }) => {
  vi.stubGlobal('environment', settings);
  if (isNative) playNativeShell();
  const { persistStorage } = await import('./persistStorage');

  await persistStorage.setItem('cache', { Task: ['1'] });
  await persistStorage.setItem('slice', '{"locale":"fr"}');
  expect(await persistStorage.getItem('cache')).toEqual({ Task: ['1'] });
  expect(await persistStorage.getItem('slice')).toBe('{"locale":"fr"}');
  expect((await persistStorage.keys()).sort()).toEqual(['cache', 'slice']);

  await persistStorage.removeItem('cache');
  expect(await persistStorage.getItem('cache')).toBeNull();
  await persistStorage.clear();
  expect(await persistStorage.keys()).toEqual([]);
});

test('withDiscard hides a discarded storage entry until a new value is written', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const entries = new Map<string, unknown>();
  const removeItem = vi.fn().mockRejectedValue(new Error('broken'));
  const openPage = () =>
    withDiscard({
      getItem: async (key) => entries.get(key) ?? null,
      setItem: async (key, value) => {
        // Keeps each write open for 10 ms, so that `discard` starts before the entry is stored.
        await delay(10);
        entries.set(key, value);
      },
      removeItem,
      clear: async () => entries.clear(),
      keys: async () => [...entries.keys()],
    });

  const page = openPage();
  // The first write finds no mark and bypasses the lock, so "first" lands after the failed
  // removal. The second finds the mark of round one and takes the lock; when it ends, `clearMark`
  // sees a newer mark and leaves it, so "second" stays hidden too.
  for (const user of ['first', 'second']) {
    const writeUnderWay = page.setItem('cache', user);
    await expect(page.discard('cache')).rejects.toThrow('broken');
    await writeUnderWay;
    expect(entries.get('cache')).toBe(user);
    expect(await page.getItem('cache')).toBeNull();
  }

  removeItem.mockImplementation(async (key) => entries.delete(key));
  const nextPage = openPage();
  const write = nextPage.setItem('cache', 'third');
  // `getItem` tries again to remove the discarded entry "second". The removal must wait until
  // `write` has finished, and must then keep the new entry "third".
  expect(await nextPage.getItem('cache')).toBeNull();
  await write;
  // Gives the queued removal time to run; a wrong deletion of "third" could otherwise go
  // unnoticed.
  await delay(10);
  expect(await nextPage.getItem('cache')).toBe('third');
});

// The stored `0` and `false` must not give way to the default merely for being falsy.
test.each([
  { stored: null, read: 'default' },
  { stored: '', read: 'default' },
  { stored: '0', read: 0 },
  { stored: 'false', read: false },
  { stored: '{broken', read: 'default' },
])('readLocalStorage for the stored text $stored returns $read', ({ stored, read }) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  if (stored !== null) localStorage.setItem('key', stored);
  expect(readLocalStorage<unknown>('key', 'default')).toBe(read);
});

test('useLocalStorage starts with the default value, and still updates when the storage is full', () => {
  const { result } = renderHook(() => useLocalStorage('count', 1));
  expect(localStorage.getItem('count')).toBeNull();

  act(() => result.current[1]((count) => count + 1));
  expect(result.current[0]).toBe(2);
  expect(localStorage.getItem('count')).toBe('2');

  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  // Every write now throws, yet the hook must still show 9 and log the error.
  vi.stubGlobal('localStorage', {
    setItem() {
      throw new Error('full');
    },
  });
  act(() => result.current[1](9));
  expect(result.current[0]).toBe(9);
  expect(logged).toHaveBeenCalled();
});

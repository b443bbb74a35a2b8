import { afterEach, expect, test } from 'vitest';
import { addMissingFeatures } from './polyfills';

const natives = [
  [Array.prototype, 'at'],
  [String.prototype, 'at'],
  [Object, 'hasOwn'],
  [globalThis, 'structuredClone'],
] as const;
const descriptors = natives.map(([owner, name]) => Object.getOwnPropertyDescriptor(owner, name));

afterEach(() => {
  natives.forEach(([owner, name], place) => {
    Object.defineProperty(owner, name, descriptors[place] ?? {});
  });
});

test('older web views get what they lack', () => {
  for (const [owner, name] of natives) Reflect.deleteProperty(owner, name);
  addMissingFeatures();

  expect([[1, 2].at(-1), [1, 2].at(2), 'ab'.at(-2)]).toEqual([2, undefined, 'a']);
  expect([Object.hasOwn({ own: 1 }, 'own'), Object.hasOwn({}, 'toString')]).toEqual([true, false]);
  const original = { deep: { value: 1 } };
  structuredClone(original).deep.value = 2;
  expect(original.deep.value).toBe(1);
});

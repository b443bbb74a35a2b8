/*
 * Deletes the native functions, installs the replacements and compares their results with what the
 * standard functions give. Without the deletion `addMissingFeatures` would keep the native
 * versions, and the test would check those.
 */
import { afterEach, expect, test } from 'vitest';
import { addMissingFeatures } from './polyfills';

const natives = [
  [Array.prototype, 'at'],
  [String.prototype, 'at'],
  [Array.prototype, 'findLast'],
  [Array.prototype, 'findLastIndex'],
  [Object, 'hasOwn'],
  [globalThis, 'structuredClone'],
] as const;
/**
 * Taken before the test deletes anything. Whole descriptors also restore flags such as
 * non-enumerability, which a plain assignment would lose.
 */
const descriptors = natives.map(([owner, name]) => Object.getOwnPropertyDescriptor(owner, name));

afterEach(() => {
  natives.forEach(([owner, name], place) => {
    Object.defineProperty(owner, name, descriptors[place] ?? {});
  });
});

test('addMissingFeatures adds working versions of missing built-in functions', () => {
  for (const [owner, name] of natives) Reflect.deleteProperty(owner, name);
  addMissingFeatures();

  // For `[1, 2].at(-1)` the place is 2 - 1 = 1, which holds 2. Place 2 is past the end.
  expect([[1, 2].at(-1), [1, 2].at(2), 'ab'.at(-2)]).toEqual([2, undefined, 'a']);
  const isEven = (number: number) => number % 2 === 0;
  expect([[1, 2, 4, 5].findLast(isEven), [1].findLast(isEven)]).toEqual([4, undefined]);
  expect([[1, 2, 4, 5].findLastIndex(isEven), [1].findLastIndex(isEven)]).toEqual([2, -1]);
  expect([Object.hasOwn({ own: 1 }, 'own'), Object.hasOwn({}, 'toString')]).toEqual([true, false]);
  const original = { deep: { value: 1 } };
  structuredClone(original).deep.value = 2;
  expect(original.deep.value).toBe(1);
});

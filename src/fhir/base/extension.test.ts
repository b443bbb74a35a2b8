/*
 * Checks the two ways in which Extension matches URLs. Reading a single extension goes by the end
 * of the URL and looks into nested extensions, while listing, setting and removing take the exact
 * URL at the top level.
 */
import { expect, test } from 'vitest';
import { Extension, type RawResource } from '../index';

test('getExtension matches the end of a URL at any depth, getExtensions the exact URL', () => {
  const nested = { url: 'http://a/child', valueString: 'nested' };
  const later = { url: 'http://b/child', valueBoolean: false };
  // The empty first entry shows that an extension without a URL is passed over.
  const element = { extension: [{}, { url: 'http://a/parent', extension: [nested] }, later] };

  expect(Extension.getExtension(element, 'child')).toBe(nested);
  // False has to come back as a value, which a truthiness check in the reader would lose.
  expect(Extension.getExtensionValue(element, 'b/child')).toBe(false);
  expect(Extension.getExtensions(element, 'http://b/child')).toEqual([later]);
  expect(Extension.getExtensions(element, 'child')).toEqual([]);
});

test('setExtension and removeExtension match the exact URL and ignore nested extensions', () => {
  const nested = { url: 'b', valueInteger: 1 };
  const element: RawResource = { extension: [{ url: 'a', extension: [nested] }, { url: 'c' }] };

  // The 'b' nested in 'a' keeps its 1, and a second 'b' is appended at the top level.
  Extension.setExtension(element, { url: 'b', valueInteger: 2 });
  Extension.setExtension(element, { url: 'a', extension: [nested], valueInteger: 3 });
  expect(element.extension).toEqual([
    { url: 'a', extension: [nested], valueInteger: 3 },
    { url: 'c' },
    { url: 'b', valueInteger: 2 },
  ]);

  for (const url of ['a', 'b', 'c']) Extension.removeExtension(element, url);
  expect(element.extension).toEqual([]);
});

test.each([undefined, null, {}])('%j has no extensions', (element) => {
  expect(Extension.getExtension(element, 'a')).toBeNull();
  expect(Extension.getExtensions(element, 'a')).toEqual([]);
  expect(Extension.getExtensionValue(element, 'a')).toBeUndefined();
});

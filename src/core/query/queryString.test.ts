/*
 * Checks the conversion between parameter objects and query strings in both directions, and the
 * edits that `mergeQuery` and `omitQuery` make by parsing, changing and writing a query again. The
 * last test needs a browser-like `window`, because it replaces the current URL.
 */
import { expect, test } from 'vitest';
import { mergeQuery, omitQuery, parseQuery, stringifyQuery } from './queryString';

// Names come out in character-code order, so `_sort` precedes `screen` although it was given
// second.
test.each([
  [
    { screen: 'home', _sort: 'pubDate:DESC', region: undefined },
    '_sort=pubDate%3ADESC&screen=home',
  ],
  [
    { _revinclude: ['Observation:subject', 'Task:for'] },
    '_revinclude=Observation%3Asubject&_revinclude=Task%3Afor',
  ],
  [{ flag: null, count: 0, on: false, text: '' }, 'count=0&flag&on=false&text='],
  [{ "it's": '(a!*) & b' }, 'it%27s=%28a%21%2A%29%20%26%20b'],
  [{ none: [] }, ''],
])('stringifyQuery(%j) returns "%s"', (parameters, text) => {
  expect(stringifyQuery(parameters)).toBe(text);
});

// The `cut` row holds two bytes of a three-byte UTF-8 character. `decodeURIComponent` throws on
// it, so the text stays as it was, and the empty parts after it are skipped.
test.each([
  ['?a=1&a=2&b', { a: '1', b: null }],
  ['#text=a%20b+c&empty=&path=/x?y=1', { text: 'a b c', empty: '', path: '/x?y=1' }],
  ['cut=%E0%A4&&', { cut: '%E0%A4' }],
  ['', {}],
])('parseQuery("%s") returns %j', (text, parameters) => {
  expect({ ...parseQuery(text) }).toEqual(parameters);
});

test('parseQuery with keepLists returns an array for a repeated name', () => {
  expect({ ...parseQuery('a=1&a=2&b=3', { keepLists: true }) }).toEqual({ a: ['1', '2'], b: '3' });
});

test('parseQuery returns an object without a prototype', () => {
  const parameters = parseQuery('?__proto__=x&constructor=y');
  expect(Object.keys(parameters)).toEqual(['__proto__', 'constructor']);
  expect(parameters.toString).toBeUndefined();
});

test('mergeQuery and omitQuery keep the other parameters, including repeated ones', () => {
  // `province: undefined` first overrides the parsed value, and `stringifyQuery` then drops it.
  expect(mergeQuery({ stat: 'deaths', province: undefined }, '?tag=a&tag=b&province=VM-EV')).toBe(
    'stat=deaths&tag=a&tag=b',
  );
  expect(omitQuery(['a', 'c'], '?a=1&b=2&c=3')).toBe('b=2');
  expect(omitQuery('a', '?a=1&b=2')).toBe('b=2');
});

test("mergeQuery and omitQuery change the current URL's query by default", () => {
  window.history.replaceState(null, '', '/stats?stat=active&province=VM-EV');
  expect(mergeQuery({ stat: 'total' })).toBe('province=VM-EV&stat=total');
  // Still finds `stat=active`, because `mergeQuery` returned a string and left the URL alone.
  expect(omitQuery('province')).toBe('stat=active');
});

/*
 * Checks that repeated placeholders are all filled and that keys and values count as plain text,
 * so "$&" is inserted as it stands.
 */
import { expect, test } from 'vitest';
import { templateItem } from './templateItem';

/**
 * The backslash keeps the outer "${" literal: placeholder('price') gives "${price}".
 */
const placeholder = (key: string) => `\${${key}}`;

test('templateItem fills every known placeholder, matching dots literally', () => {
  const item = {
    title: `${placeholder('a.total')} of ${placeholder('a.total')}`,
    content: `${placeholder('aXtotal')} ${placeholder('price')}`,
  };
  expect(templateItem(item, { 'a.total': 5, price: '$&' })).toEqual({
    title: '5 of 5',
    content: `${placeholder('aXtotal')} $&`,
  });
});

/*
 * Checks the size, order and one dated name of the predefined country list.
 */
import { expect, test } from 'vitest';
import { PREDEFINED_VALUE_SETS } from '..';

test('the country value set is sorted by code and has the names of 2019', () => {
  const { contains } = PREDEFINED_VALUE_SETS[1].expansion;
  const codes = contains.map(({ code }) => code);
  expect(codes).toHaveLength(249);
  // Sorting a copy matters, as `sort` would reorder `codes` itself and always match.
  expect(codes).toEqual([...codes].sort());
  expect(contains).toContainEqual({
    code: 'SZ',
    display: 'Swaziland',
    system: 'urn:iso:std:iso:3166',
  });
});

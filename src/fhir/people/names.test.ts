/*
 * Checks how names are parsed, chosen, shown and compared, and how address parts are joined into
 * text or lines. Most cases are tables in which each row isolates one rule. The name tests share
 * two sample names, and rows spread the official one to change a single field.
 */
import { expect, test } from 'vitest';
import { Address, HumanName } from '../index';

test.each([
  { text: 'Moreau, Anna Maria', given: ['Anna', 'Maria'], family: 'Moreau' },
  { text: 'Anna Maria Moreau', given: ['Anna', 'Maria'], family: 'Moreau' },
  { text: 'Moreau', given: [], family: 'Moreau' },
])('nameFromString reads $text as given $given and family $family', ({ text, given, family }) => {
  expect(HumanName.nameFromString(text)).toMatchObject({ given, family });
});

/**
 * `official` carries no `use` on purpose: it must be found as the official name by default, even
 * when `usual` stands before it in the list.
 */
const usual = { use: 'usual', given: ['Annie'], family: 'M.' };
const official = { given: ['Anna', 'Maria'], family: 'Moreau', prefix: ['Dr.'] };

// The second row falls back to the first name because no official one exists, and the third shows
// that `getDefault: false` turns this off. The row with `text` expects the stored text to win over
// the parts.
test.each([
  { names: [usual, official], options: {}, display: 'Anna Maria Moreau' },
  { names: [usual], options: {}, display: 'Annie M.' },
  { names: [usual], options: { use: 'maiden', getDefault: false }, display: undefined },
  { names: [official], options: { abbreviate: true }, display: 'A. M. Moreau' },
  { names: [official], options: { includePrefix: true }, display: 'Dr. Anna Maria Moreau' },
  { names: [{ ...official, text: 'A. Moreau' }], options: {}, display: 'A. Moreau' },
  { names: [{ given: ['Anna'] }], options: {}, display: 'Anna' },
  { names: [{ family: 'Moreau' }], options: {}, display: 'Moreau' },
  { names: undefined, options: {}, display: undefined },
])('getDisplay returns $display for $names with $options', ({ names, options, display }) => {
  expect(HumanName.getDisplay(names, options)).toBe(display);
});

// The first row differs in case, outer spaces and a blank given name, none of which count. The
// second fails because a missing `use` is not equal to 'official' in this comparison.
test.each([
  { other: { given: ['anna', '', 'Maria '], family: ' MOREAU', prefix: ['dr.'] }, same: true },
  { other: { ...official, use: 'official' }, same: false },
  { other: { ...official, given: ['Anna'] }, same: false },
  { other: { ...official, period: { start: '2020' } }, same: false },
])('isEquivalent returns $same for "Dr. Anna Maria Moreau" and $other', ({ other, same }) => {
  expect(HumanName.isEquivalent(official, other)).toBe(same);
});

test('buildAddressText leaves out missing parts of the address', () => {
  // The blank line and the undefined part leave no stray commas, and the postal code loses its
  // outer spaces.
  expect(Address.buildAddressText(['1 Elm St', ''], 'Norfield', undefined, ' A1A 1A1 ')).toBe(
    '1 Elm St, Norfield, A1A 1A1',
  );
  expect(Address.buildAddressTextFromFhir(undefined)).toBe('');
  expect(Address.buildAddress('1 Elm St', 'Norfield').text).toBe('1 Elm St, Norfield');
});

test.each([
  { postalCode: 'A1A1A1', lines: ['Anna', '1 Elm St', 'Norfield, EV', 'A1A 1A1'] },
  { postalCode: 'A1A 1A1', lines: ['Anna', '1 Elm St', 'Norfield, EV'] },
])('getFormattedAddressParts returns $lines for $postalCode', ({ postalCode, lines }) => {
  const parts = Address.getFormattedAddressParts(
    'Anna',
    ['1 Elm St'],
    'Norfield',
    'EV',
    postalCode,
  );
  expect(parts).toEqual(lines);
});

/*
 * Sends a field through `in` and straight on through `out`, so a change to one direction that the
 * other does not follow fails here.
 */
import { expect, test } from 'vitest';
import { PREFERRED_CONTACT_WINDOW_EXT_URL } from '@/fhir';
import { demographicConverters } from './demographicConverters';

const name = { family: 'Roy', given: ['Ana'] };
const email = { system: 'email', value: 'ana@example.test' };
const phone = { system: 'phone', use: 'home', value: '555 0100' };
const contactWindow = { url: PREFERRED_CONTACT_WINDOW_EXT_URL, valueString: 'mornings' };

// Some fields do not come back as they went in: gender returns as a coding, further names are
// dropped, and contacts return as email, phone and second phone, with `{}` for a missing one.
test.each([
  ['birthDate', '1980-02-03', '1980-02-03'],
  ['gender', 'female', { code: 'female', display: 'female' }],
  ['name', [name, { family: 'Other' }], [name]],
  ['identifier', { system: 's', value: '12' }, { system: 's', value: '12' }],
  ['relationship', { coding: [{ code: 'MTH' }] }, { code: 'MTH' }],
  ['extension', contactWindow, [contactWindow]],
  ['telecom', [phone, email], [email, phone, {}]],
] as const)('demographicConverters convert %s to fact data and back', (key, field, expected) => {
  const converter = demographicConverters[key];
  expect(converter.out(converter.in(field as never))).toEqual(expected);
});

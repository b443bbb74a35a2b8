/*
 * Checks how identifiers are set and removed on a resource, and how a stored health card is shown,
 * masked, split and built. The card is one string throughout, so most cases are about a missing
 * delimiter, region or number.
 */
import { describe, expect, test } from 'vitest';
import { Identifier, Patient, type RawResource } from '../index';

test('setIdentifier replaces the identifier of its system and puts the new one last', () => {
  const other = { system: 'other', value: '1' };
  const resource: RawResource = {};
  // Removing from a resource that has no identifiers must not leave an empty list behind.
  Identifier.setIdentifier(resource, undefined, 'phn');
  expect(resource).toEqual({});

  resource.identifier = [{ system: 'phn', value: 'old' }, other];
  // An empty string replaces 'old' and is kept as a value, unlike the null in the next step.
  Identifier.setIdentifier(resource, '', 'phn');
  expect(resource.identifier).toEqual([other, { system: 'phn', value: '' }]);
  Identifier.setIdentifier(resource, null, 'phn');
  expect(resource.identifier).toEqual([other]);
  expect(Identifier.getIdentifierValue(resource, 'phn')).toBeNull();
});

describe('health card numbers', () => {
  test.each([
    { stored: 'ev|9876543210', display: '9876543210 (EV)', masked: 'ev|**********' },
    { stored: '9876543210', display: '9876 543 210', masked: '987*******' },
    { stored: 'zz|9876543210', display: 'zz|9876543210', masked: 'zz|**********' },
    { stored: 'constructor|1', display: 'constructor|1', masked: 'con**********' },
    { stored: 'ev|12|34', display: '12 (EV)', masked: 'ev|*****' },
    { stored: 'ev', display: 'ev', masked: 'ev' },
    { stored: 'none', display: 'none', masked: 'none' },
    { stored: '', display: '', masked: 'none' },
  ])('health card $stored shows as $display, masked as $masked', ({ stored, display, masked }) => {
    // 'zz' is no known region, so the stored text is shown unchanged. 'constructor' must end the
    // same way, although a lookup in a plain object would find an inherited member under that
    // name.
    expect(Identifier.formatPhnDisplay(stored)).toBe(display);
    // 'ev|' fills the three readable characters exactly. A card without a region shows its first
    // three digits instead: '9876543210' keeps 987 and hides seven.
    expect(Identifier.maskPhn(stored)).toBe(masked);
  });

  test.each([
    { stored: 'ev|123', region: 'ev', number: '123' },
    { stored: 'ev|', region: 'ev', number: null },
    { stored: '123', region: null, number: null },
    { stored: 'none', region: null, number: null },
    { stored: undefined, region: null, number: null },
  ])('health card $stored has region $region and number $number', ({ stored, region, number }) => {
    // Without a delimiter, '123' counts as neither region nor number, so both parts are null.
    expect(Identifier.getPhnSegment(stored, 0)).toBe(region);
    expect(Identifier.getPhnSegment(stored, 1)).toBe(number);
  });

  test.each([
    { number: 'NONE', region: 'EV', stored: 'none' },
    { number: '9A8B', region: 'EV', stored: 'EV|9a8b' },
    { number: '', region: 'EV', stored: 'EV' },
    { number: '12', region: undefined, stored: '12' },
    { number: '', region: '', stored: null },
  ])('health card $number of region $region is stored as $stored', ({ number, region, stored }) => {
    // The number is put in lower case but the region keeps its case. An empty part is dropped
    // together with the delimiter, and 'NONE' wins over the region.
    expect(Patient.buildPhnWithProvince(number, region)).toBe(stored);
  });
});

/*
 * Checks how Telecom orders contacts, keeps ranks unique and replaces e-mail addresses. Contacts
 * are given as short texts, which `contacts` turns into objects and `written` turns back into
 * texts, so an expected list shows order and ranks together. The functions that change contacts
 * work on the object passed in, so those tests look at that object afterwards and not at a return
 * value.
 */
import { describe, expect, test } from 'vitest';
import { ContactPoint, Patient, type RawContactPoint, Telecom } from '../index';

// Parses "phone a 1" to a contact with system "phone", value "a" and rank 1.
const contact = (text: string): RawContactPoint => {
  // The text '0' is truthy, so 'phone b 0' does get rank 0, while a text of two words gives a
  // contact without a `rank` key.
  const [system, value, rank] = text.split(' ');
  return { system, value, ...(rank && { rank: Number(rank) }) };
};
const contacts = (...texts: string[]) => texts.map(contact);
/**
 * The filter drops absent parts and also a rank of 0, which is therefore not visible in this form.
 */
const written = (list?: RawContactPoint[]) =>
  list?.map(({ system, value, rank }) => [system, value, rank].filter(Boolean).join(' '));

test('sortByPriority sorts by system, then rank, with a missing rank directly after rank 1', () => {
  // The contact without a system goes last. 'phone c' counts as rank 1.1, which puts it between
  // ranks 1 and 10.
  const list = [{ value: 'z' }, ...contacts('phone a 10', 'email b', 'phone c', 'phone d 1')];
  expect(written(Telecom.sortByPriority(list))).toEqual([
    'email b',
    'phone d 1',
    'phone c',
    'phone a 10',
    'z',
  ]);
});

describe('duplicate ranks of contacts', () => {
  // In the third row the stable sort gives b, c, d, a with ranks 1, 1, 1, 2, which become 1, 2, 3,
  // 4, so a ends with 4. Gaps stay open, as rank 10 in the second row shows.
  test.each([
    { list: ['phone a 1', 'phone b 1', 'phone c 2'], ranks: [1, 2, 3] },
    { list: ['phone a 1', 'phone b 1', 'phone x 10'], ranks: [1, 2, 10] },
    { list: ['phone a 2', 'phone b 1', 'phone c 1', 'phone d 1'], ranks: [4, 1, 2, 3] },
    { list: ['phone a 1', 'email b 1', 'phone c', 'phone d 1'], ranks: [1, 1, undefined, 2] },
    { list: ['phone a 1', 'phone b 0', 'phone c 1'], ranks: [1, 0, 2] },
    { list: ['phone a 999999999', 'phone b 999999999'], ranks: [999999999, 1000000000] },
  ])('resolveDuplicateRanks gives $list the ranks $ranks', ({ list, ranks }) => {
    // Ranks change in the objects themselves while the list keeps its order, so the results can be
    // compared by position.
    const telecom = contacts(...list);
    Telecom.resolveDuplicateRanks(telecom, 'phone');
    expect(telecom.map(({ rank }) => rank)).toEqual(ranks);
  });

  test('addValue moves existing contacts down to avoid a duplicate rank', () => {
    const person = { telecom: contacts('phone a 1', 'phone b 2') };
    // The new contact is placed before the others, so c keeps rank 1, a moves from 1 to 2 and b
    // from 2 to 3.
    Telecom.addValue(person, 'phone', 1, 'c');
    expect(written(person.telecom)).toEqual(['phone c 1', 'phone a 2', 'phone b 3']);
  });
});

describe('the e-mail address that a person signed up with', () => {
  // An old address without a rank stays without one, but an old address with rank 1 moves to 2. If
  // the person already had the new address, one contact carries both the mark and rank 1.
  test.each([
    { before: [], after: ['email new 1'], original: undefined },
    { before: ['email new'], after: ['email new 1'], original: 'new' },
    { before: ['email old'], after: ['email new 1', 'email old'], original: 'old' },
    { before: ['email old 1'], after: ['email new 1', 'email old 2'], original: 'old' },
  ])('setPreferredEmail on $before marks $original as original', ({ before, after, original }) => {
    const patient = new Patient({ telecom: contacts(...before) });
    patient.setPreferredEmail('new');
    expect(written(patient.telecom)).toEqual(after);
    expect(patient.telecom?.find(ContactPoint.isOriginalEmailAddress)?.value).toBe(original);
    expect(patient.email).toBe('new');
  });

  test('setDefaultEmail keeps the e-mail address that a person signed up with', () => {
    const original = ContactPoint.markAsOriginalEmailAddress(contact('email old'));
    // The first call finds a marked address with another value and puts 'new' in front of it. The
    // second call finds 'new' first, as neither has a rank, and overwrites it because it is not
    // marked.
    const person = { telecom: [original] };
    Telecom.setDefaultEmail(person, 'new');
    Telecom.setDefaultEmail(person, 'newer');
    expect(written(person.telecom)).toEqual(['email newer', 'email old']);
  });
});

test('getDefaultPhoneContacts prefers the only phone, whatever its rank', () => {
  // Rank 10 is the rank for alternate contacts, so both lookups find this phone.
  const [phone] = contacts('phone a 10');
  expect(Telecom.getDefaultPhoneContacts(phone && [phone])).toEqual({
    preferred: phone,
    alternate: phone,
  });
  expect(Telecom.getDefaultPhoneContacts([])).toEqual({});
  expect(Telecom.getDefaultEmail({})).toBeNull();
});

// Only a result of exactly ten digits gets a leading 1. The second number already has eleven
// digits, and '911' stays short.
test.each([
  { text: '(234) 567-8901', digits: '12345678901' },
  { text: '+1 234 567 8901', digits: '12345678901' },
  { text: '911', digits: '911' },
  { text: undefined, digits: undefined },
])('elevenDigitNumber returns $digits for $text', ({ text, digits }) => {
  expect(Telecom.elevenDigitNumber(text)).toBe(digits);
});

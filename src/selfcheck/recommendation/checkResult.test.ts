/*
 * Checks which result a screen shows for the check that opened it, given what the device still
 * holds. Each case combines a submitted check with stored responses and, for somebody else's
 * answers, the one incognito result. The fixtures are ordered by date, and `second` is the
 * response that the submitted check refers to.
 */
import { expect, test } from 'vitest';
import { findCheckResult, type SubmittedCheck } from './checkResult';

/**
 * The count of 2 matters: two stored checks of the user's own agree with it, while three make the
 * audience outdated, since 2 < 3.
 */
const audience = ['everyone', 'own', 'action.check.completed.total:2'];
/**
 * With this `newestDate`, `third` (2021-03-03) counts as a later check, but `second` doesn't,
 * because the comparison is strict. `second` is found by its reference instead.
 */
const own: SubmittedCheck = {
  actionId: 'check',
  responseReference: 'second',
  newestDate: '2021-03-02',
  isIncognito: false,
};
const incognito = { ...own, isIncognito: true };
const first = { responseReference: 'first', date: '2021-03-01' };
const second = { responseReference: 'second', date: '2021-03-02' };
const third = { responseReference: 'third', date: '2021-03-03' };
/**
 * `as const` keeps the type at the literal `true` instead of widening it to `boolean`.
 */
const unscored = { unscored: true } as const;
/**
 * Later than the user's check, yet it must not replace it: incognito entries are filtered out
 * first.
 */
const forFriend = { ...third, incognito: true } as const;
/**
 * Has the reference of the submitted check, so it is accepted as its result. The case with the
 * reference 'third' ends as "gone".
 */
const friend = {
  responseReference: 'second',
  date: '2021-03-02',
  audience: ['everyone', 'friend'],
};

/**
 * Has no date, unlike the scored result for somebody else.
 */
const present = { isOwn: true, status: 'scored', audience };
const noResult = { isOwn: true, status: 'unscored' };

test.each([
  { name: 'a card or a tab', check: undefined, entries: [], result: present },
  { name: 'a check that the device holds', check: own, entries: [first, second], result: present },
  { name: 'a check that a newer one replaced', check: own, entries: [third], result: present },
  {
    name: 'an unscored check that a newer one replaced',
    check: own,
    entries: [{ ...second, ...unscored }, third],
    result: present,
  },
  {
    name: 'a check that a newer, unscored one replaced',
    check: own,
    entries: [second, { ...third, ...unscored }],
    result: noResult,
  },
  {
    name: 'an unscored check',
    check: own,
    entries: [first, { ...second, ...unscored }],
    result: noResult,
  },
  { name: 'a check that was not stored', check: own, entries: [first], result: noResult },
  {
    name: 'a check that was not stored, and a later one for a friend',
    check: own,
    entries: [first, forFriend],
    result: noResult,
  },
  {
    name: 'a check that was not stored, and an earlier one that a fast clock dated later',
    check: { ...own, newestDate: third.date },
    entries: [third],
    result: noResult,
  },
  {
    name: 'a check whose tags another tab has overwritten',
    check: own,
    entries: [{ ...first, responseReference: 'zeroth' }, first, second],
    result: noResult,
  },
  {
    name: 'an incognito check',
    check: incognito,
    entries: [first],
    incognitoResult: friend,
    result: { isOwn: false, status: 'scored', audience: friend.audience, date: friend.date },
  },
  {
    name: 'an unscored incognito check',
    check: incognito,
    entries: [first],
    incognitoResult: { ...friend, audience: undefined },
    result: { isOwn: false, status: 'unscored' },
  },
  {
    name: 'an incognito check after a reload',
    check: incognito,
    entries: [first, { ...second, incognito: true as const }],
    result: { isOwn: false, status: 'gone' },
  },
  {
    name: 'an incognito check that another one replaced',
    check: incognito,
    entries: [],
    incognitoResult: { ...friend, responseReference: 'third' },
    result: { isOwn: false, status: 'gone' },
  },
])('the result screen of $name', ({ check, entries, incognitoResult, result }) => {
  // The key `check` is the `actionId` of the fixtures; under another key the entries would not be
  // found.
  const device = { audience, responseIndex: { check: entries }, incognitoResult };
  expect(findCheckResult(check, device)).toEqual(result);
});

/*
 * Checks how new screening results replace the vaccine tags in an audience, including the order of
 * the tags that remain.
 */
import { expect, test } from 'vitest';
import { Result } from '@/decision';
import { CODING_SYSTEM_AUDIENCE } from '@/fhir';
import { mergeVaccineAudiences } from './mergeVaccineAudiences';

/**
 * Builds the outcome of one module for one audience. A `failedAt` time marks it as failed, which
 * is how the 'an error' row gets its audience back unchanged.
 */
const result = (audience: string, isTriggered: boolean, failedAt?: string) =>
  new Result({
    module: {},
    output: '',
    errors: [],
    details: [],
    messages: [],
    stats: { ran: 1 },
    failedAt,
    code: [{ system: CODING_SYSTEM_AUDIENCE, code: audience }],
    triggeredAt: isTriggered ? '2021-03-12T08:00:00Z' : undefined,
  });

const [tier1, tier2, unknown] = ['tier1', 'tier2', 'unknown'].map(
  (name) => `vaccine:screening:${name}`,
) as [string, string, string];

// In the first row both tiers were judged, so `tier2` is dropped and `tier1` goes to the end. In
// the last row no tier was judged: `tier2` stays, and only `unknown` is taken out and added again
// at the end. Two results for `tier1` must still give one tag.
test.each([
  {
    rules: 'another tier',
    results: [result(tier1, true), result(tier2, false)],
    before: ['*', 'everyone', tier2, 'geo:hruid:12'],
    after: ['*', 'everyone', 'geo:hruid:12', tier1],
  },
  {
    rules: 'no tier',
    results: [result(tier1, false), result(tier2, false)],
    before: ['everyone', tier2, 'web'],
    after: ['everyone', 'web', unknown],
  },
  {
    rules: 'a first tier',
    results: [result(tier1, true), result(tier1, true)],
    before: [unknown, 'everyone'],
    after: ['everyone', tier1],
  },
  {
    rules: 'an error',
    results: [result(tier1, false), result(tier2, false, '2021-03-12T08:00:00Z')],
    before: ['everyone', tier2],
    after: ['everyone', tier2],
  },
  {
    rules: 'no result',
    results: [],
    before: [unknown, tier2, 'everyone'],
    after: [tier2, 'everyone', unknown],
  },
])('mergeVaccineAudiences returns $after if rules give $rules', ({ results, before, after }) => {
  expect(mergeVaccineAudiences(results, before)).toEqual(after);
});

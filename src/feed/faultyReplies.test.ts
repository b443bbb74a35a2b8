/*
 * Sends malformed replies to the feed queries and checks what reaches the cache. `replyWith`
 * replaces `fetch`, `fetchAnew` requests through it, and `cached` reads back what was stored. A
 * reply that is unusable as a whole must be rejected, while single faulty entries are repaired or
 * dropped.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { cachePersistor, queryClient, type ResourceDocument } from '@/core/query';
import { unwrapResponse } from '@/core/query/unwrapResponse';
import { fetchFromBackend } from '@/testing';
import {
  Category,
  compositionsQuery,
  feedItemResource,
  feedListResource,
  PlanDefinitionResource,
} from '.';

/**
 * Shared by fetching and reading, so that `cached` looks up the entry that `fetchAnew` wrote.
 */
const variables = { id: 1, qs: 'brand=VELMORA' };
/**
 * With a policy that accepts cached data, the faulty reply might never be requested.
 */
const fetchAnew = (query: ResourceDocument) =>
  queryClient.query({ query, variables, fetchPolicy: 'network-only' });
const cached = (query: ResourceDocument) =>
  unwrapResponse(queryClient.readQuery({ query, variables }));
/**
 * Builds a new response for each call, because a response body can be read only once.
 */
const replyWith = (body: unknown) => vi.stubGlobal('fetch', async () => Response.json(body));

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  await cachePersistor.purge();
});

test.each([
  ['the feed', feedListResource],
  ['a feed item', feedItemResource],
  ['the categories', Category],
  ['the plan definitions', PlanDefinitionResource],
])('the query for %s rejects a malformed reply and keeps the cached data', async (_name, query) => {
  // A good reply comes first, so that the cache holds data that a faulty reply could overwrite.
  await fetchFromBackend();
  await fetchAnew(query);
  const sound = cached(query);
  // If nothing were cached, the comparison below would pass with undefined on both sides.
  expect(sound).toBeDefined();

  // Each body must fail for all four queries, whether they expect a list or an object. `[null]` is
  // rejected here, although the next test shows that a null beside usable entries is just left
  // out.
  for (const body of [
    { message: 'maintenance' },
    {},
    null,
    'down',
    [null],
    { results: 'x' },
    { id: 1 },
    [{ id: 1, title: 5, content: {} }],
  ]) {
    replyWith(body);
    await expect(fetchAnew(query)).rejects.toThrow('wrong shape');
    expect(cached(query)).toEqual(sound);
  }
});

test('a faulty feed item is repaired, or left out if its audience is unknown', async () => {
  replyWith([
    { id: 1, guid: {}, title: 'Only a title', content: null, media: {} },
    { id: {}, title: 'Without a usable id' },
    { id: 2, title: 'For nobody knows whom', audiences: [{}] },
    { id: 3, title: 'For some', audiences: [null, { reference: 'a' }] },
    null,
  ]);
  await fetchAnew(feedListResource);
  // The lengths of the lists are compared too, so this also proves that the other three entries
  // are gone. Item 3 stays because one of its references can be read, while item 2 has none.
  expect(cached(feedListResource)).toMatchObject([
    { id: 1, guid: '1', title: 'Only a title', content: '', media: null },
    { id: 3, audiences: [{ reference: 'a' }] },
  ]);
});

test('compositionsQuery rejects a library whose pages cannot be read', async () => {
  // The root page is valid, so the rejection comes from `reverseIncludes` alone, which is a text
  // where `parseLibrary` needs an object.
  replyWith({ results: [{ resourceType: 'Composition', id: 'root' }], reverseIncludes: 'down' });
  await expect(fetchAnew(compositionsQuery)).rejects.toThrow('wrong shape');
});

test('PlanDefinitionResource removes faulty actions and null values, but no null of a rule', async () => {
  const plan = { resourceType: 'PlanDefinition', id: 'p' };
  const extension = [{ url: 'a', valueObject: { condition: { from: null, to: 'completed' } } }];
  replyWith({
    results: [
      {
        id: 'p',
        action: [null, { id: 'b', extension: {} }, { id: 'a', relatedAction: null, extension }],
      },
    ],
  });
  await fetchAnew(PlanDefinitionResource);
  // The resource type and the total are filled in, as the reply has neither. Action `b` is dropped
  // because its extension is not a list. Action `a` loses the null `relatedAction` but keeps the
  // null inside its condition.
  expect(cached(PlanDefinitionResource)).toEqual({
    results: [{ ...plan, action: [{ id: 'a', extension }] }],
    related: [],
    total: 1,
  });
});

// Each plan lacks an id, has another resource type, or holds an object where a simple value or a
// list belongs.
test.each([
  {},
  { resourceType: 'PlanDefinition' },
  { resourceType: 'Questionnaire', id: 'p' },
  { id: { odd: true } },
  { id: 'p', title: { odd: true } },
  { id: 'p', extension: { odd: true } },
])('PlanDefinitionResource rejects the plan %j', async (plan) => {
  replyWith({ results: [plan] });
  await expect(fetchAnew(PlanDefinitionResource)).rejects.toThrow('wrong shape');
});

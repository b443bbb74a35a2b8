/*
 * Checks, with a mocked dispatch, what a `FactStore` holds after an insert and what it writes to
 * the slice.
 */
import { expect, test, vi } from 'vitest';
import { FactStore, setFacts } from '.';

/**
 * Every answer has the same source, so replacing by source alone would lose the earlier one.
 */
const answer = (data: string) => ({ source: 'Questionnaire/q#1', data });
const result = (module: string, data: string) => ({
  source: `DecisionSupportModule/${module}`,
  data,
});

test('FactStore keeps earlier answers, but replaces the earlier result of a module', () => {
  const dispatch = vi.fn();
  const store = new FactStore([answer('no'), result('a', 'old'), result('b', 'kept')], dispatch);
  store.bulkInsert([answer('yes'), result('a', 'new')]);

  // Facts that stay keep their order, and the inserted ones follow.
  const facts = [answer('no'), result('b', 'kept'), answer('yes'), result('a', 'new')];
  expect(store.all()).toEqual(facts);
  expect(dispatch).toHaveBeenCalledExactlyOnceWith(setFacts(facts));
});

test('an incognito FactStore does not write to the slice', () => {
  const dispatch = vi.fn();
  const store = new FactStore([], dispatch, true);
  store.bulkInsert([answer('yes')]);
  expect(store.all()).toEqual([answer('yes')]);
  expect(dispatch).not.toHaveBeenCalled();
});

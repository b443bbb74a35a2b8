/*
 * Tests the search inputs through rendered questions or components, and the page cache through
 * direct calls. In the rendered tests, `faults` sets the replies that the backend gives, `type`
 * enters text in the combobox, and the assertions look at the list, the requests sent or the
 * submitted answer.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { valueSetApi } from '@/core/endpoints';
import { renderScreen } from '@/testing';
import { answerQuestions } from '@/testing/answerQuestions';
import { askQuestion } from '@/testing/askQuestion';
import { controlQuestion } from '@/testing/questionItems';
import type { FetchOptions } from './AsyncSelectInput';
import { PagedSearchSelect } from './PagedSearchSelect';
import { SearchPageCache } from './searchPageCache';

/**
 * Enters the texts without a pause, each replacing the one before, so that a debounced field sees
 * one burst. Returns a function that presses a key in the same field.
 */
async function type(...texts: string[]) {
  const field = await screen.findByRole('combobox');
  act(() => field.focus());
  for (const value of texts) fireEvent.change(field, { target: { value } });
  return (key: string) => fireEvent.keyDown(field, { key });
}

const conditions = [
  controlQuestion('q', 'search-select', 'Question', {
    options: { reference: 'ValueSet/conditions' },
  }),
];

test('a value set is searched in French and by synonyms, and a failed search shows an error', async () => {
  const { submit, backend } = await answerQuestions(conditions, {
    locale: 'fr',
    prepare: ({ faults }) => faults([{ path: 'ValueSet', drop: true, times: 2 }]),
  });
  // The dropped request has no status, so `useSearchRequest` shows the app's translated message
  // instead of the browser's.
  (await type('foin'))('Enter');
  await screen.findByText('Impossible de charger les options.');
  const press = await type('FOINS');
  press('Enter');
  await screen.findByText('1 résultat de recherche');
  // The text is sent with its capitals, and the locale sets the language of the names.
  expect(backend.requests().at(-1)?.query).toEqual({ filter: 'FOINS', displayLanguage: 'fr' });

  // With an option highlighted, Enter chooses it instead of searching again.
  press('ArrowDown');
  press('Enter');
  expect(submit()).toEqual({
    q: [{ valueCoding: { code: 'hay-fever', display: 'Rhume des foins' } }],
  });
  // Clearing removes the answer altogether, so the question is absent from the result.
  fireEvent.click(screen.getByRole('button', { name: 'Effacer' }));
  expect(submit()).toEqual({});
});

// These replies have status 200, so the request itself succeeds and only the check of the body can
// find the fault.
test.each([
  {},
  { expansion: null },
  { expansion: { contains: [null] } },
  { expansion: { contains: 'x' } },
])('the invalid value set reply %j shows an error in a search and in a list', async (body) => {
  const list = { linkId: 'list', type: 'choice', options: { reference: 'ValueSet/workplaces' } };
  await answerQuestions([...conditions, list], {
    prepare: ({ faults }) => faults([{ path: 'ValueSet', status: 200, body }]),
  });
  const field = await screen.findByRole('combobox', { name: 'Question' });
  fireEvent.change(field, { target: { value: 'asth' } });
  fireEvent.keyDown(field, { key: 'Enter' });
  // One message belongs to the search field, the other to the list question beside it.
  await waitFor(() =>
    expect(screen.getAllByText('The options could not be loaded.')).toHaveLength(2),
  );
});

test('an async select requests only the last typed text, never twice, and shows a failure in the list', async () => {
  // Only "asa" finds something; other texts are answered with an error message.
  const fetchOptions = vi.fn<FetchOptions>((text, answer) =>
    text === 'asa' ? answer([{ value: '1', label: 'Aspirin' }]) : answer([], 'Search failed'),
  );
  const { send } = askQuestion(
    'choice',
    {},
    { type: 'async-select', controlProps: { fetchOptions, debounceTime: 100, creatable: true } },
  );
  // "a" is replaced within the 100 ms of the debounce, so it is never requested.
  await type('a', 'asa');
  await screen.findByRole('option', { name: 'Aspirin' });
  await type('x');
  await screen.findByRole('option', { name: 'Search failed' });
  // The third search repeats the first, so its options appear without another call. Enter takes
  // Aspirin, although `creatable` would also allow an entry "asa".
  const press = await type('asa');
  press('Enter');
  expect(send()).toEqual([{ valueCoding: { code: '1', display: 'Aspirin' } }]);
  expect(fetchOptions.mock.calls.map(([text]) => text)).toEqual(['asa', 'x']);
});

test('a paged select loads one page after another, and lists its current value first', async () => {
  // Each reply is used once. The total of 3 exceeds the two results of the first page, so there is
  // more to load.
  const pageOf = (...ids: string[]) => ({
    path: 'ValueSet',
    times: 1,
    status: 200,
    body: { results: ids.map((id) => ({ id })), total: 3 },
  });
  const { backend } = await renderScreen(
    <PagedSearchSelect
      api={(query) => valueSetApi.expand('conditions', query)}
      toOptions={(reply) => reply?.results?.map(({ id }) => ({ code: id, display: id }))}
      defaultQuery={{ pageSize: 2 }}
      value={{ value: 'old', label: 'old' }}
      onChange={() => {}}
    />,
    { prepare: ({ faults }) => faults([pageOf('a', 'b'), pageOf('b', 'c'), pageOf('zed')]) },
  );
  const shown = () => screen.queryAllByRole('option').map(({ textContent }) => textContent);
  fireEvent.mouseDown(await screen.findByRole('combobox'));
  // Scrolling to the end loads nothing while the first page is still loading.
  fireEvent.scroll(screen.getByRole('listbox'));
  await waitFor(() => expect(shown()).toEqual(['old', 'a', 'b']));
  fireEvent.scroll(screen.getByRole('listbox'));
  // "b" is in both pages but is listed once.
  await waitFor(() => expect(shown()).toEqual(['old', 'a', 'b', 'c']));
  await type('z');
  // The current value is not added to the results of a typed search.
  await waitFor(() => expect(shown()).toEqual(['zed']));

  const searches = backend.requests().filter(({ path }) => path.includes('ValueSet'));
  // Pages count from 0, and a new text starts there again. A request sent by the early scroll
  // would show up here as a further entry.
  expect(searches.map(({ query }) => `${query._text ?? ''}:${query.page}`)).toEqual([
    ':0',
    ':1',
    'z:0',
  ]);
});

test('SearchPageCache joins the pages of one search until they expire', () => {
  // Holds the clock at 0, so that both pages get the same timestamp.
  const now = vi.spyOn(Date, 'now').mockReturnValue(0);
  const cache = new SearchPageCache();
  const query = { page: 0, pageSize: 1, _text: 'a' };
  const [one, two] = [{ id: '1' }, { id: '2' }];
  cache.setCache(query, {
    results: [one],
    reverseIncludes: { Task: [one] },
    includes: { a: 1 },
    total: 5,
  });
  // Resource 1 comes back under `Task` and must not be doubled. The total of this later page, 2,
  // replaces the 5 of the first.
  cache.setCache(
    { ...query, page: 1 },
    { results: [two], reverseIncludes: { Task: [two, one] }, total: 2 },
  );
  expect(cache.getAllPageCache(query)).toEqual({
    results: [one, two],
    reverseIncludes: { Task: [one, two] },
    includes: { a: 1 },
    total: 2,
  });
  expect(cache.getAllPageCache({ ...query, _text: 'b' })).toBeUndefined();
  // A page aged exactly 60,000 ms has expired already.
  now.mockReturnValue(60_000);
  expect(cache.getAllPageCache(query)).toBeUndefined();
});

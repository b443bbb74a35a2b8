/*
 * Runs the hooks that turn a fetched plan into a task, against a stubbed server and a real store.
 * The tests cover when a newer plan may replace the open task, how a change of the task carries
 * over to its care plan, and where opening a redirect action leads. The query client is shared by
 * the tests, while `render` makes a new store and history for each.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { createMemoryHistory } from 'history';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { formActions } from '@/core/forms';
import { languageReducer } from '@/core/language';
import { extendQueryClient, QueryClientRoot, queryClient } from '@/core/query';
import { configureStore } from '@/core/store';
import {
  PLAN_DEFINITION_ACTION_TASK_INPUT_EXT_URL,
  type RawPlanDefinitionAction,
  Task,
} from '@/fhir';
import { covidAppReducer } from '@/state/covidAppReducer';
import { playNativeShell } from '@/testing/nativeShellDouble';
import { openActionReducer } from './openAction';
import { recordTaskChanges } from './recordTaskChanges';
import { useActionOpened } from './useActionOpened';
import { useActionWork } from './useActionWork';

const client = extendQueryClient(queryClient);
const { completeQuestionnaire, redirect } = Task.TaskTypes;

/**
 * Builds an action with the address stored as a task input inside an extension.
 */
const redirectTo = (valueString: string): RawPlanDefinitionAction => ({
  code: [redirect],
  extension: [
    {
      url: PLAN_DEFINITION_ACTION_TASK_INPUT_EXT_URL,
      valueObject: Task.buildIOForCode(Task.inputCodes.redirectUrl, { valueString }),
    },
  ],
});

const actions = [
  { id: 'check', title: 'Check', code: [completeQuestionnaire] },
  { id: 'site', ...redirectTo('https://health.example') },
  { id: 'trap', ...redirectTo('javascript:alert(1)') },
];
/**
 * The stubbed server reads this variable on each request, so assigning it publishes another
 * version of the plan.
 */
let title = 'First';

beforeEach(async () => {
  // Without the reset, a plan cached by one test could be served to the next.
  await client.cache.reset();
  vi.stubGlobal('fetch', async (_address: string, { method }: RequestInit) => {
    // Writes get an empty reply. Other requests get a search result with the plan as its single
    // hit.
    if (method === 'POST') return Response.json({});
    const plan = { resourceType: 'PlanDefinition', id: 'plan', title, action: actions };
    return Response.json({ results: [plan], total: 1, reverseIncludes: {} });
  });
});
// Only some tests install the native shell, hence the optional call.
afterEach(() => globalThis.nativeShell?.remove());

function render<Found>(hook: () => Found) {
  // The history starts on its second entry, so there is a page to return to: a redirect that opens
  // is expected to end on `/home`.
  const history = createMemoryHistory({ initialEntries: ['/home', '/action'], initialIndex: 1 });
  const store = configureStore({
    history,
    slices: { language: languageReducer, omv: covidAppReducer, openAction: openActionReducer },
    sagas: [],
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <QueryClientRoot>{children}</QueryClientRoot>
    </Provider>
  );
  return { history, store, ...renderHook(hook, { wrapper }) };
}

test('a newer plan replaces the open task until the first answer', async () => {
  const { result, store } = render(() => useActionWork('check'));
  const publish = async (newTitle: string) => {
    // The title must change before the refetch, and the wait then makes sure that the hook has
    // rendered the new plan before its work is read.
    title = newTitle;
    await act(() => result.current.refetch());
    await waitFor(() => expect(result.current.plandefinition?.title).toBe(newTitle));
    return result.current.work;
  };
  const first = await publish('First');
  expect(first?.task.resource).toMatchObject({ definitionUri: 'check', status: 'ready' });
  // An unchanged plan must give the same work object, or each refetch would start the task afresh.
  expect(await publish('First')).toBe(first);
  const second = await publish('Second');
  expect(second?.planDefinition.title).toBe('Second');
  expect(second?.task).not.toBe(first?.task);

  // Any change that is not silent marks the work as answered, whatever the field. `void` keeps
  // `act` from receiving the dispatched action as a return value.
  act(() => void store.dispatch(formActions.change('form.question', true)));
  // The hook already shows the plan `Third` here, but the task is still the one built from
  // `Second`, so the answers keep the questions they belong to.
  expect((await publish('Third'))?.task).toBe(second?.task);
});

test('a completed task completes the care plan', async () => {
  const { result } = render(() => useActionWork('check'));
  // `recordTaskChanges` throws if the bundle has no care plan, so the work with its bundle has to
  // exist first.
  await waitFor(() => expect(result.current.work).toBeDefined());
  const { task, bundleId = '' } = result.current.work ?? {};

  // A care plan with a task that has only begun is not completed.
  const begun = { ...task?.resource, status: 'in-progress' } as const;
  expect(recordTaskChanges(client, bundleId, begun).status).toBe('active');
  const done = { ...begun, status: 'completed' } as const;
  expect(recordTaskChanges(client, bundleId, done).status).toBe('completed');
});

test.each([
  { id: 'site', opened: [{ url: 'https://health.example' }], path: '/home' },
  { id: 'trap', opened: [], path: '/action' },
  { id: 'check', opened: [], path: '/action' },
])('opening the action $id ends on the path $path', async ({ id, opened, path }) => {
  const { calls } = playNativeShell();
  const { result, history } = render(() => {
    const { plandefinition } = useActionWork(id);
    useActionOpened(id, plandefinition);
    return plandefinition;
  });
  // Two of the cases start on the path they expect, so waiting for the path alone would pass
  // before the plan had loaded.
  await waitFor(() => expect(result.current).toBeDefined());
  await waitFor(() => expect(history.location.pathname).toBe(path));
  // Calls to other plugins are ignored. An empty list means that the browser was not asked to open
  // anything.
  const browserCalls = calls.filter(({ plugin }) => plugin === 'Browser');
  expect(browserCalls.map(({ options }) => options)).toEqual(opened);
});

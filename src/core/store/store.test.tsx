/*
 * Tests the store as a whole: each test builds one through `storeOf`, dispatches actions and
 * checks the state, the history or a record of what ran. Together they pin the order of reducer,
 * sagas and commands, the isolation of failing sagas, the agreement of router state and history,
 * and the injection of a slice at render time. Only the first test waits, for a rejected promise;
 * the others read the result right after `dispatch` returns.
 */
import { render, screen } from '@testing-library/react';
import { createMemoryHistory } from 'history';
import { Provider } from 'react-redux';
import { compose, type StoreEnhancer } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { put, take } from 'redux-saga/effects';
import { expect, test, vi } from 'vitest';
import { appLogger } from '@/vocabulary';
import { shellActions, shellSliceReducers, unreadFeedReducer } from '../appState';
import { withCommands } from './commands';
import { configureStore } from './configureStore';
import type { SliceReducers } from './createRootReducer';
import type { RootState } from './rootState';
import { goBack, leaveScreen, push, replace, selectRouterPath } from './router';
import { useAppSelector } from './storeHooks';
import { takeEveryOf } from './takeOf';
import { waitForSelector } from './waitForSelector';
import { withInjectedReducer } from './withInjectedReducer';

/**
 * `parts` is spread last, so a test names only what it needs. Each call makes a new memory
 * history, so no location carries over between tests.
 */
const storeOf = (parts: Partial<Parameters<typeof configureStore>[0]>) =>
  configureStore({ history: createMemoryHistory(), slices: {}, sagas: [], ...parts });

test('a command runs after the new state is in the store and the sagas have received the action', async () => {
  const seen: unknown[] = [];
  const slices: SliceReducers = {
    ...shellSliceReducers,
    // `root` still holds the state from before the action. The list is empty then, and an empty
    // array becomes '' in a template string, which gives the entry 'was '.
    unread: (slice = { unreadFeedItems: [] }, action: { type: string }, root) => {
      if (action.type !== 'opened') return slice;
      seen.push(`was ${root.get('unread').unreadFeedItems}`);
      // The first command rejects and the second must run all the same.
      return withCommands(
        { unreadFeedItems: ['item'] },
        () => Promise.reject(new Error('offline')),
        ({ dispatch, getState }) => {
          // `getState` already returns the new slice here, so ['item'] is recorded as 'is item'.
          seen.push(`is ${getState().get('unread').unreadFeedItems}`);
          dispatch({ type: 'told' });
        },
      );
    },
  };
  function* listen(): SagaIterator {
    // Recording from a saga shows its place in the order: 'opened' comes before the command's 'is
    // item', and 'told', dispatched by that command, comes last.
    while (true) seen.push((yield take(['opened', 'told'])).type);
  }
  const logged = vi.spyOn(appLogger, 'error').mockReturnValue();

  storeOf({ slices, sagas: [listen] }).dispatch({ type: 'opened' });

  expect(seen).toEqual(['was ', 'opened', 'is item', 'told']);
  // The rejection is handled after `dispatch` has returned, so the log call has to be waited for.
  await vi.waitFor(() => expect(logged).toHaveBeenCalledOnce());
});

test('an error in a saga ends no other saga', () => {
  const logged = vi.spyOn(appLogger, 'error').mockReturnValue();
  function* breaks(): SagaIterator {
    // Without a second argument `waitForSelector` waits for a truthy value, so the error is thrown
    // once the keyboard is visible.
    yield* waitForSelector((root) => root.get('keyboard').get('visible'));
    throw new Error('broken');
  }
  function* watch(): SagaIterator {
    yield* takeEveryOf('status', function* ({ isGood }: { type: 'status'; isGood: boolean }) {
      if (!isGood) throw new Error('bad');
      yield put(shellActions.keyboardHidden());
    });
  }

  const store = storeOf({ slices: shellSliceReducers, sagas: [breaks, watch] });
  // This action wakes the waiting saga, but `visible` stays false, so it goes back to waiting and
  // nothing is logged.
  store.dispatch(shellActions.keyboardHidden());
  expect(logged).not.toHaveBeenCalled();
  store.dispatch(shellActions.keyboardShown());
  expect(logged).toHaveBeenCalledOnce();
  store.dispatch({ type: 'status', isGood: false });
  store.dispatch({ type: 'status', isGood: true });

  // One error comes from `breaks` and one from the bad status. `visible` is false again only if
  // the watcher outlived both and handled the good status.
  expect(logged).toHaveBeenCalledTimes(2);
  expect(store.getState().get('keyboard').get('visible')).toBe(false);
});

test('the router state and the history always have the same path', () => {
  const history = createMemoryHistory({ initialEntries: ['/home'] });
  const store = storeOf({ history });
  const places = () => [selectRouterPath(store.getState()), history.location.pathname];

  expect(places()).toEqual(['/home', '/home']);
  // The query is not part of the path on either side.
  store.dispatch(push('/settings/share?from=menu'));
  expect(places()).toEqual(['/settings/share', '/settings/share']);
  // Replacing leaves the entries /home and /settings, so after the push of /menu two steps back
  // reach /home. Had it added an entry, they would end at /settings/share.
  store.dispatch(replace('/settings'));
  // This change bypasses the store, so the router state has to follow the history as well as drive
  // it.
  history.push('/menu');
  expect(places()).toEqual(['/menu', '/menu']);
  store.dispatch(goBack());
  store.dispatch(goBack());
  expect(places()).toEqual(['/home', '/home']);
});

// An earlier history entry wins over `from`, as the first row shows. With a single entry, `from`
// is used if it is a path within the app; a missing value, one that starts with two slashes and so
// names a host, or a bare word leads to /home.
test.each([
  { entries: ['/stats', '/kindness?from=/menu'], path: '/stats' },
  { entries: ['/kindness?from=/menu'], path: '/menu' },
  { entries: ['/kindness'], path: '/home' },
  { entries: ['/kindness?from=//evil.example'], path: '/home' },
  { entries: ['/recommendation?from=recommendationCard'], path: '/home' },
])('leaveScreen opens $path if the history entries are $entries', ({ entries, path }) => {
  const history = createMemoryHistory({ initialEntries: entries });
  storeOf({ history }).dispatch(leaveScreen());
  // Index 0 shows that no entry was added: the screen was either stepped back from or replaced.
  expect([history.location.pathname, history.index]).toEqual([path, 0]);
});

test('withInjectedReducer adds its slice before the first render, and replaces one with the same key', () => {
  const store = storeOf({ slices: { unread: unreadFeedReducer } });
  // This reducer ignores its input, so the text 'injected' can appear only if it took the place of
  // `unreadFeedReducer`.
  const Screen = withInjectedReducer(
    { key: 'unread', reducer: () => ({ unreadFeedItems: ['injected'] }) },
    () => useAppSelector((root: RootState) => root.get('unread').unreadFeedItems),
  );
  render(
    <Provider store={store}>
      <Screen />
    </Provider>,
  );
  expect(screen.getByText('injected')).toBeTruthy();
});

test('configureStore applies the enhancer of an installed Redux DevTools extension', () => {
  const seen: string[] = [];
  // Wraps the reducer on its way to the inner store creator, so `seen` gets the type of each
  // action that reaches the reducer.
  const recordActions: StoreEnhancer = (next) => (reduce, state) =>
    next((slices, action) => {
      seen.push(action.type);
      return reduce(slices, action);
    }, state);
  // The stub has to exist before `storeOf` creates the store, because an enhancer can only be
  // applied at creation.
  vi.stubGlobal(
    '__REDUX_DEVTOOLS_EXTENSION_COMPOSE__',
    () => (enhancer: StoreEnhancer) => compose(enhancer, recordActions),
  );

  const store = storeOf({ slices: shellSliceReducers });
  store.dispatch(shellActions.keyboardShown());
  expect(store.getState().get('keyboard').get('visible')).toBe(true);
  // Redux also sends its own initial action through the reducer, so the list is not compared as a
  // whole.
  expect(seen).toContain(shellActions.keyboardShown().type);
});

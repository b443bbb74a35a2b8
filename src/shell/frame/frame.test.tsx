/*
 * Tests the tab bar and the history hook with a store on an in-memory history. The first test
 * collects analytics events and visited paths in one array, so that their order is checked too.
 * The second replays a list of moves and compares which callback each one triggered.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react';
import { createMemoryHistory } from 'history';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { AnalyticsContext } from '@/core/analytics';
import { configureStore } from '@/core/store';
import { setAppConfig } from '@/state';
import { covidAppReducer } from '@/state/covidAppReducer';
import { renderInKit } from '@/testing/renderInKit';
import { BottomNavigation, BottomTab, useHistoryNavigation } from '.';

function startStore() {
  const history = createMemoryHistory({ initialEntries: ['/home'] });
  return configureStore({ history, slices: { omv: covidAppReducer }, sagas: [] });
}

test.each([true, false])('TabBar labels and opens its tabs with appUpgrade %s', (appUpgrade) => {
  const store = startStore();
  store.dispatch(setAppConfig({ features: { appUpgrade } }));
  const events: unknown[] = [];
  store.history.listen(({ location }) => events.push(location.pathname));
  renderInKit(
    <Provider store={store}>
      <AnalyticsContext value={{ logEvent: (...event) => events.push(event) }}>
        <BottomNavigation.Component value={BottomTab.Home} />
      </AnalyticsContext>
    </Provider>,
  );
  // Upgraded tabs have no text, but `getByRole` still finds them by their `aria-label`.
  for (const name of ['Home', 'Stats', 'Updates', 'Resources', 'Self-Check']) {
    expect(screen.getByRole('tab', { name }).textContent).toBe(appUpgrade ? '' : name);
  }

  // Home is already selected, so this click must neither log nor navigate.
  fireEvent.click(screen.getByRole('tab', { name: 'Home', selected: true }));
  expect(events).toEqual([]);
  fireEvent.click(screen.getByRole('tab', { name: 'Stats', selected: false }));
  expect(events).toEqual([['Page Changed', { to: 'Stats', from: 'Home' }], '/stats']);
});

test('useHistoryNavigation calls onBack and onForward only for steps back and forward', () => {
  const store = startStore();
  const steps: string[] = [];
  renderHook(
    () =>
      useHistoryNavigation(
        () => steps.push('back'),
        () => steps.push('forward'),
      ),
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  // Pairs each move with the callback it should trigger. The pushes give /home, /stats, /updates;
  // two steps back and one forward lead to /stats, which /menu replaces. The next steps go to
  // /updates and back to /menu, where pushing /resources drops /updates, and the last step returns
  // to /menu.
  const moves: [() => void, string | undefined][] = [
    [() => store.history.push('/stats'), undefined],
    [() => store.history.push('/updates'), undefined],
    [() => store.history.back(), 'back'],
    [() => store.history.back(), 'back'],
    [() => store.history.forward(), 'forward'],
    [() => store.history.replace('/menu'), undefined],
    [() => store.history.forward(), 'forward'],
    [() => store.history.back(), 'back'],
    [() => store.history.push('/resources'), undefined],
    [() => store.history.back(), 'back'],
  ];
  const heard = moves.map(([move]) => {
    act(move);
    // `pop` also removes the step, so a move that triggers no callback yields undefined instead of
    // the previous step.
    return steps.pop();
  });
  expect(heard).toEqual(moves.map(([, step]) => step));
});

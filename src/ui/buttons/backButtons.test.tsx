/*
 * Checks what a click on the back and exit buttons logs and dispatches. Events, store actions and
 * notes from callbacks all land in one array, `steps`, so their order can be compared. The store's
 * reducer only records actions, so nothing really navigates.
 */
import { fireEvent, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { expect, test } from 'vitest';
import { AnalyticsContext } from '@/core/analytics';
import { leaveScreen, push, replace } from '@/core/store';
import { renderInKit } from '@/testing/renderInKit';
import { BackButton } from './BackButton';
import { PlanActionExitButton } from './PlanActionExitButton';

/**
 * `press` assigns a new array for each click. The callbacks in the test table are created earlier,
 * so they must read this variable when they run and not keep an array.
 */
let steps: unknown[];

/** Clicks the button and returns the logged events and dispatched actions in their order. */
function press(button: ReactNode) {
  // Must be set before the store exists, because `createStore` sends a first action to the reducer
  // at once.
  steps = [];
  const store = createStore((_, action) => {
    steps.push(action);
    return null;
  });
  // Drops that first action, so that only effects of the render and the click remain.
  steps = [];
  // Keeps the arguments of a call together as one array, in the form [name, details].
  const logEvent = (...event: unknown[]) => steps.push(event);
  renderInKit(
    <AnalyticsContext value={{ logEvent }}>
      <Provider store={store}>{button}</Provider>
    </AnalyticsContext>,
  );
  fireEvent.click(screen.getByRole('button'));
  return steps;
}

const note = (text: string) => () => steps.push(text);

test('PlanActionExitButton logs the exit before it navigates', () => {
  // The event's `from` is built from the path and the query, so the page needs both. The query has
  // a `from` of its own, which must stay part of the string.
  window.history.replaceState(null, '', '/action/1?from=/home&page=2');
  const exit = { planDefinitionReference: 'PlanDefinition/7', actionId: '1' };
  const from = '/action/1?from=/home&page=2';
  const plan = { actionId: '1', planDefinition: 'PlanDefinition/7' };
  const event = ['Action Exited', { ...exit, from }];

  // "clicked" is absent from the expected steps because `to` takes precedence over `onClick`.
  expect(press(<PlanActionExitButton {...plan} to="/home" onClick={note('clicked')} />)).toEqual([
    event,
    push('/home'),
  ]);
});

// Only the last step is compared, so events logged before it don't matter here.
test.each([
  { button: <PlanActionExitButton onClick={note('clicked')} />, lastStep: 'clicked' },
  { button: <PlanActionExitButton />, lastStep: leaveScreen() },
  {
    button: <BackButton to="/settings" logEvent={note('logged')} />,
    lastStep: replace('/settings'),
  },
  { button: <BackButton />, lastStep: leaveScreen() },
  // `to` can come from the URL of the page, so a malicious link to the app could set it.
  { button: <BackButton to="//evil.example" />, lastStep: replace('/') },
])('the last step after a click on a back or exit button is $lastStep', ({ button, lastStep }) => {
  expect(press(button).at(-1)).toEqual(lastStep);
});

test('BackButton with onClick neither logs nor navigates', () => {
  const button = <BackButton to="/settings" onClick={note('own')} logEvent={note('logged')} />;
  expect(press(button)).toEqual(['own']);
});

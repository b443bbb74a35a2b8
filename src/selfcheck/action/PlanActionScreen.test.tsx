/*
 * Renders the action screen in a test app and checks three things: an unknown action id, the page
 * number read from the URL, and actions that only redirect. The redirect test follows the browser
 * history, because opening the URL must also take the person back to where they were.
 */
import { screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { PLAN_DEFINITION_ACTION_TASK_INPUT_EXT_URL, Task } from '@/fhir';
import { selectCurrentPage } from '@/questionnaireScreens/slice/pageSelectors';
import { renderScreen } from '@/testing';
import { PlanActionScreen } from './PlanActionScreen';

test('PlanActionScreen shows the not-found page for the action id "constructor"', async () => {
  // Plain objects inherit a property of this name, so a lookup in one would find a function
  // instead of nothing.
  await renderScreen(<PlanActionScreen id="constructor" />);
  expect(await screen.findByRole('heading', { name: /find|found/i })).toBeDefined();
});

// Text, a negative number and an empty value all fall back to page 0, and a valid number is kept.
test.each([
  ['abc', 0],
  ['-1', 0],
  ['', 0],
  ['2', 2],
])('an action opened with "?page=%s" starts on page %i', async (text, page) => {
  const { store } = await renderScreen(null, { path: `/action/a?page=${text}` });
  expect(selectCurrentPage()(store.getState())).toBe(page);
});

test('a redirect action opens its URL and returns to the previous screen', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  const valueObject = Task.buildIOForCode(Task.inputCodes.redirectUrl, {
    valueString: 'https://health.example',
  });
  const action = {
    id: 'site',
    code: [Task.TaskTypes.redirect],
    extension: [{ url: PLAN_DEFINITION_ACTION_TASK_INPUT_EXT_URL, valueObject }],
  };
  const body = { results: [{ resourceType: 'PlanDefinition', id: 'plan', action: [action] }] };
  const { history } = await renderScreen(<PlanActionScreen id="site" />, {
    path: '/updates',
    prepare: (backend) => backend.faults([{ path: 'ombrivo/actions', body, delayMs: 50 }]),
  });
  // Puts the action on top of `/updates` in the history, which is the entry the redirect has to
  // return to.
  history.push('/action/site');
  await waitFor(() => expect(open).toHaveBeenCalledOnce());
  await waitFor(() => expect(history.location.pathname).toBe('/updates'));

  // A browser reports the return to the previous screen with a delay. If ActionTask were rendered
  // by then, it would take that for the Back button and navigate again.
  history.push('/action/site');
  await screen.findByRole('heading', { level: 1 });
  history.back();
  expect(history.location.pathname).toBe('/updates');
});

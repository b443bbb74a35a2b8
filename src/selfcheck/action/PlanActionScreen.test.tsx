import { screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { PLAN_DEFINITION_ACTION_TASK_INPUT_EXT_URL, Task } from '@/fhir';
import { selectCurrentPage } from '@/questionnaireScreens/slice/pageSelectors';
import { renderScreen } from '@/testing';
import { PlanActionScreen } from './PlanActionScreen';

test('an action id that every object has as a property is not found', async () => {
  await renderScreen(<PlanActionScreen id="constructor" />);
  expect(await screen.findByRole('heading', { name: /find|found/i })).toBeDefined();
});

test.each([
  ['abc', 0],
  ['-1', 0],
  ['', 0],
  ['2', 2],
])('?page=%s is page %i', async (text, page) => {
  const { store } = await renderScreen(null, { path: `/action/a?page=${text}` });
  expect(selectCurrentPage()(store.getState())).toBe(page);
});

test('a redirect goes one step back and stays there', async () => {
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
  history.push('/action/site');
  await waitFor(() => expect(open).toHaveBeenCalledOnce());
  await waitFor(() => expect(history.location.pathname).toBe('/updates'));

  // A browser reports the step back later, when the task would be listening for it.
  history.push('/action/site');
  await screen.findByRole('heading', { level: 1 });
  history.back();
  expect(history.location.pathname).toBe('/updates');
});

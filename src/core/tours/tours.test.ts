/*
 * Takes tours through a rendered app: actions go to its store, the sagas respond, and the
 * selectors are read back. The steps of the first test depend on their order, since each uses the
 * state left by the one before. The other two set no token and cover a paused tour and a visitor.
 */
import { expect, test, vi } from 'vitest';
import { renderScreen } from '@/testing';
import { selectUserEmail, shellActions } from '../appState';
import {
  makeSelectNextTour,
  makeSelectUserTour,
  saveTour,
  selectActiveTour,
  startTour,
  TourId,
  updateTour,
} from '.';

const { help, jzc } = TourId;
const selectNext = makeSelectNextTour([help, jzc]);

test('a finished tour is saved once, and starts again only manually', async () => {
  const { store, backend } = await renderScreen(null, {
    path: '/home',
    prepare: (server) => localStorage.setItem('id_token', server.token('member@velmora.example')),
  });
  const { dispatch, getState } = store;
  // The profile arrives asynchronously, and `selectNext` gives undefined until it has an email.
  await expect.poll(() => selectUserEmail()(getState())).toBeDefined();
  expect(selectNext(getState())).toBe(help);

  dispatch(startTour(help));
  const running = { user_id: 'user-member', tour_id: help, status: 'running', step: 0 } as const;
  expect(selectActiveTour(getState())).toEqual(running);
  expect(selectNext(getState())).toBeUndefined();

  dispatch(saveTour(help, 'finished'));
  // The status appears in the profile only after `save` has posted the tour and the profile has
  // been fetched again.
  await expect.poll(() => makeSelectUserTour(help)(getState())?.status).toBe('finished');
  expect(backend.requests().filter(({ path }) => path.endsWith('usertour'))).toHaveLength(1);
  // Saving does not touch the tour slice, so the tour is still on screen as it was.
  expect(selectActiveTour(getState())).toEqual(running);

  dispatch(updateTour({ ...running, status: 'finished', step: 3 }));
  // A finished tour leaves no `activeTourId`, and the time is filed under the path of the current
  // page.
  expect(getState().get('app/Tour').get('container')).toEqual({
    lastCompleteTour: { '/home': expect.any(String) },
  });
  expect(selectNext(getState())).toBe(jzc);

  // The profile now says 'finished', so the saga logs a warning and puts no update.
  dispatch(startTour(help));
  expect(selectActiveTour(getState())).toBeUndefined();
  dispatch(startTour(help, true));
  // The `id` comes from the stored tour in the refreshed profile, while status and step are reset.
  expect(selectActiveTour(getState())).toEqual({ ...running, id: 'tour-1' });
});

test('makeSelectNextTour skips a tour that is paused in the profile', async () => {
  const { store } = await renderScreen(null);
  store.dispatch(
    shellActions.profileFetched({
      email: 'a@b.example',
      tours: [{ tour_id: help, status: 'paused', step: 1 }],
    }),
  );
  // The tour slice is empty here, so the profile alone rules out the first tour.
  expect(selectNext(store.getState())).toBe(jzc);
});

test('without a sign-in, a tour starts only manually and sends no request', async () => {
  const { store } = await renderScreen(null);
  expect(selectNext(store.getState())).toBeUndefined();
  // The spy is set after rendering, so requests made by the render itself do not count.
  const sent = vi.spyOn(globalThis, 'fetch');
  store.dispatch(startTour(help, true));
  store.dispatch(saveTour(help, 'skipped'));
  expect(selectActiveTour(store.getState())?.tour_id).toBe(help);
  // Without a `user_id`, `save` returns after tracking and never reaches `postRequest`.
  expect(sent).not.toHaveBeenCalled();
});

/*
 * Checks that an answer typed into an open questionnaire survives events that disturb the screen
 * around it. Each case has a `disturb` function, which receives the store once a postal code has
 * been typed. Afterwards the field must show the same value again.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { shellActions } from '@/core/appState';
import { changeLocale } from '@/core/language';
import { type AppStore, useAppSelector } from '@/core/store';
import { PlanActionScreen } from '@/selfcheck/action';
import { renderScreen, testPlan } from '@/testing';
import { AppShell } from './appShell/AppShell';

/** Crashes the screen while the keyboard is shown. */
function CrashWithKeyboard() {
  // The selector subscribes to the store, so showing the keyboard causes a render that throws.
  if (useAppSelector((root) => root.get('keyboard').get('visible'))) throw new Error('A crash');
  return null;
}

/**
 * Gives null instead of throwing when the field is absent, so tests can wait for it to vanish as
 * well as to appear.
 */
const postalCode = () => screen.queryByRole('textbox', { name: /postal code/ });

test.each([
  {
    event: 'a new language',
    async disturb({ dispatch }: AppStore) {
      dispatch(changeLocale('fr'));
      // Proves that the new language has been rendered before the answer is checked.
      await screen.findByRole('button', { name: 'Soumettre' });
    },
  },
  {
    event: '“Update later”',
    async disturb({ dispatch }: AppStore) {
      dispatch(shellActions.setVersionSupported(false));
      fireEvent.click(await screen.findByRole('button', { name: 'Update later' }));
    },
  },
  {
    event: 'a crash that mends itself',
    async disturb({ dispatch }: AppStore) {
      vi.spyOn(console, 'error').mockReturnValue();
      dispatch(shellActions.keyboardShown());
      // Without this wait the keyboard could be hidden again before the crash had removed the
      // field, and the case would prove nothing.
      await waitFor(() => expect(postalCode()).toBeNull());
      dispatch(shellActions.keyboardHidden());
    },
  },
])('after $event, the screen shows the same answers', async ({ disturb }) => {
  const { store } = await renderScreen(
    <AppShell statusBarMode="DARK" requires={[]}>
      <CrashWithKeyboard />
      <PlanActionScreen id="single-page" />
    </AppShell>,
    {
      path: '/action/single-page',
      prepare: (backend) => backend.data({ planDefinitions: testPlan }),
    },
  );
  await waitFor(() => expect(postalCode()).not.toBeNull());
  fireEvent.change(postalCode() as HTMLElement, { target: { value: 'D1F 2Q3' } });
  await disturb(store);
  await waitFor(() => expect(postalCode()).toHaveProperty('value', 'D1F 2Q3'));
});

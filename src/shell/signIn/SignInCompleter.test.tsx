/*
 * Checks that the claim of the Patient waits for the consents. The server refuses six consent
 * requests, two in each of three rounds, and going offline and online again starts the next round.
 * The fourth round stores both consents, and only then may the claim appear.
 */
import { act } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { shellActions } from '@/core/appState';
import { renderScreen } from '@/testing';
import { choicesOf, writePendingConsents } from './pendingConsents';
import { SignInCompleter } from './SignInCompleter';

test('a later start claims the Patient, but not before the consents are stored', async () => {
  const { backend, store } = await renderScreen(<SignInCompleter />, {
    prepare({ token, faults }) {
      localStorage.setItem('id_token', token('newcomer@velmora.example'));
      writePendingConsents(choicesOf({ action: 'signup' }));
      faults([{ path: '/consent', status: 500, times: 6 }]);
    },
  });
  // Reduces the traffic to entries such as `consent 500`; requests to other paths yield an empty
  // array, which `flatMap` drops.
  const sent = () =>
    backend.requests().flatMap(({ path, status }) => {
      const [name] = /consent$|claimPatient$/.exec(path) ?? [];
      return name ? `${name} ${status}` : [];
    });
  const expectSent = (requests: string[]) =>
    expect.poll(sent, { timeout: 15_000 }).toEqual(requests);
  const refused: string[] = [];
  // The repeated refusals leave a claim that does not wait enough time to be sent.
  for (const _attempt of [1, 2, 3]) {
    refused.push('consent 500', 'consent 500');
    await expectSent(refused);
    // The claimer is loaded by a dynamic import, so one mounted too early needs this time to show
    // itself.
    await vi.dynamicImportSettled();
    for (const isOnline of [false, true]) {
      act(() => void store.dispatch(shellActions.setNetworkStatus(isOnline)));
    }
  }
  await expectSent([...refused, 'consent 200', 'consent 200', 'claimPatient 200']);
});

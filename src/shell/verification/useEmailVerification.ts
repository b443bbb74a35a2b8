/*
 * Drives the verification of an e-mail address: one automatic send on mount, further sends on
 * demand, and polling of the profile until it reports the address as verified. `sends` links the
 * two halves, because each successful call increases it and so restarts the polling effect. The
 * time of the last send is kept per address in `localStorage`, which makes the daily limit survive
 * a reload. When the profile is verified, the address is handed to the confirmation screen through
 * `sessionStorage`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { UserProfile } from '@/core/appState';
import { authApi, profileApi } from '@/core/endpoints';
import { parseQuery } from '@/core/query';
import { useRequests } from '@/core/requests';
import { useRouter } from '@/core/routing';
import { push, selectRouterPath, useAppStore } from '@/core/store';
import { appLogger } from '@/vocabulary';
import { fetchProfileAsync } from '../remoteData';

export type VerificationRequest = {
  userEmail: string;
  endpoint: string;
  /** The URL to open after the confirmation; by default the current one. */
  redirect?: string;
};

const automaticSendIntervalInMs = 86_400_000;
const pollIntervalInMs = 10_000;
/**
 * Half an hour, or about 180 checks at one every 10 seconds. A further send starts the period
 * anew.
 */
const pollLimitInMs = 1_800_000;

const lastSendKey = (email: string) => `lastVerificationSendDate-${email}`;

function wasSentRecently(email: string): boolean {
  // With no stored date this is NaN, and the comparison below gives false, so the e-mail is sent.
  const lastSend = Date.parse(localStorage.getItem(lastSendKey(email)) ?? '');
  return Date.now() - lastSend <= automaticSendIntervalInMs;
}

/** Sends the verification e-mail, then polls the profile until the address is verified. */
export function useEmailVerification({ userEmail, endpoint, ...given }: VerificationRequest) {
  const { dispatch, getState } = useAppStore();
  const { pathname, search } = useRouter().location;
  const { requestAsync, loadingMap } = useRequests();
  const redirect = given.redirect ?? pathname + search;
  // Number of e-mails sent. Each change restarts the polling, which ends after a failed request.
  const [sends, setSends] = useState(0);
  const [hasAutomaticSendFailed, setHasAutomaticSendFailed] = useState(false);
  const [timedOut, setTimedOut] = useState(false);

  /** Without `email` it sends the automatic e-mail to `userEmail`, at most once a day. */
  async function sendEmailVerification(email?: string): Promise<void> {
    if (email || !wasSentRecently(userEmail)) {
      const token = parseQuery(search).token ?? undefined;
      await requestAsync('verifyEmail', authApi.verifyEmail(email, token, redirect, endpoint));
      // Written only after the request has succeeded, so a failed send does not block the next
      // automatic one.
      localStorage.setItem(lastSendKey(email ?? userEmail), new Date().toISOString());
    }
    setHasAutomaticSendFailed(false);
    // Counts a send held back by the daily limit too, since an earlier e-mail may still be
    // confirmed and the polling has to run.
    setSends((count) => count + 1);
  }

  const sendAutomatically = useEffectEvent(() => {
    sendEmailVerification().catch((error) => {
      appLogger.error(error, 'Failed to send verification email');
      setHasAutomaticSendFailed(true);
    });
  });
  useEffect(() => sendAutomatically(), []);

  /**
   * Reloads the profile and then opens the confirmation, even if the new profile unmounts the
   * component.
   */
  const finish = useEffectEvent(async ({ email = userEmail }: UserProfile) => {
    await fetchProfileAsync(dispatch);
    sessionStorage.setItem('userEmail', email);
    // Read after the wait, so a user who has meanwhile moved to another screen is not pulled away
    // from it.
    if (selectRouterPath(getState()) !== pathname) return;
    dispatch(push(`/verificationConfirmation?redirect=${redirect}`));
  });

  useEffect(() => {
    // Nothing is polled until the first send has succeeded or been held back.
    if (sends === 0) return undefined;
    const startedAt = Date.now();
    let nextCheck: ReturnType<typeof setTimeout> | undefined;
    let isCancelled = false;

    async function checkVerified(): Promise<void> {
      if (Date.now() - startedAt > pollLimitInMs) {
        appLogger.info('Automatic email verification check cancelled');
        setTimedOut(true);
        return;
      }
      try {
        const profile = await requestAsync<UserProfile>('getProfile', profileApi.getInfo(true));
        // Clearing the timer cannot stop a request already under way, so its late reply is dropped
        // here.
        if (isCancelled) return;
        // The next check is scheduled only after a reply, so checks within one run do not overlap.
        if (profile.email_verified) await finish(profile);
        else nextCheck = setTimeout(checkVerified, pollIntervalInMs);
      } catch (error) {
        appLogger.error(error, 'Unknown error in Verification.cancelableCheckVerified');
      }
    }

    void checkVerified();
    return () => {
      isCancelled = true;
      clearTimeout(nextCheck);
    };
  }, [sends, requestAsync]);

  // The key is the name given to `requestAsync` for the send above, and the two must stay equal.
  const isSending = Boolean(loadingMap.verifyEmail);
  return { sendEmailVerification, isSending, hasAutomaticSendFailed, timedOut };
}

import { useEffect, useEffectEvent, useState } from 'react';
import type { Dispatch } from 'redux';
import type { UserProfile } from '@/core/appState';
import {
  patientSearchResource,
  resourceFactory,
  useLazyResourceQuery,
  useQueryClient,
} from '@/core/query';
import { waitWithLimit } from '@/core/requests';
import { selectIsAuthenticated } from '@/core/session';
import { useAppSelector, useAppStore } from '@/core/store';
import { useContentQueryParams } from '@/feed';
import type { RawPatient, RawResource } from '@/fhir';
import { type ContentStatus, selectContentStatus, selectProvince } from '@/state';
import { appLogger } from '@/vocabulary';
import type { RestoredUserData } from './restoreUserData';

type Region = string | null | undefined;

/** Finds a Patient with all answers. These may contain photos, so the search may take minutes. */
const answerSearchResource = resourceFactory.makeSearchQueryDocument<RawPatient, RawResource>({
  type: 'Patient',
  path: 'v1/patient',
  mayTakeLong: true,
});

const lastRestoreKey = 'lastRestore';
const restoreIntervalInMs = 60 * 60 * 1000;

function wasRestoredRecently(): boolean {
  const lastRestore = Date.parse(sessionStorage.getItem(lastRestoreKey) ?? '');
  return Date.now() - lastRestore < restoreIntervalInMs;
}

let running: Promise<RestoredUserData> | undefined;

/** Returns a function that restores the user's data. Its code is imported when it first runs. */
export function useRestore(dispatch: Dispatch, region: Region, contentStatus: ContentStatus) {
  const client = useQueryClient();
  const { getState } = useAppStore();
  const contentParams = useContentQueryParams(region, contentStatus);
  const [searchAnswers, search] = useLazyResourceQuery(answerSearchResource, {
    fetchPolicy: 'no-cache',
  });
  const [searchPatients] = useLazyResourceQuery(patientSearchResource, { fetchPolicy: 'no-cache' });

  async function restore(profile?: UserProfile): Promise<RestoredUserData> {
    const { restoreUserData } = await import('./restoreUserData');
    const context = { client, dispatch, getState, contentParams, searchAnswers, searchPatients };
    const restored = await restoreUserData(context, profile);
    if (restored.isComplete) sessionStorage.setItem(lastRestoreKey, new Date().toISOString());
    return restored;
  }

  /**
   * Runs at most once an hour unless `force` is set. Resolves with undefined when skipped. Rejects
   * after 45 seconds, but the restore goes on, and later calls wait for it instead of a new one.
   */
  async function restoreRemoteUserData(
    profile?: UserProfile,
    force = false,
  ): Promise<RestoredUserData | undefined> {
    if (!force && wasRestoredRecently()) return undefined;
    if (force || !running) {
      const started = restore(profile).finally(() => {
        if (running === started) running = undefined;
      });
      running = started;
    }
    return waitWithLimit(running);
  }

  return { restoreRemoteUserData, search };
}

/** Restores the user's data when the screen opens, at most once an hour. */
export function useRestoreOnOpen() {
  const { dispatch } = useAppStore();
  const [selectIsSignedIn] = useState(selectIsAuthenticated);
  const isSignedIn = useAppSelector(selectIsSignedIn);
  const region = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  const { restoreRemoteUserData } = useRestore(dispatch, region, contentStatus);

  const [status, setStatus] = useState<'idle' | 'running' | 'failed'>('idle');

  async function restore(): Promise<void> {
    if (!isSignedIn) return;
    setStatus('running');
    try {
      await restoreRemoteUserData();
      setStatus('idle');
    } catch (error) {
      appLogger.warn(error, 'Failed to restore user data');
      setStatus('failed');
    }
  }

  const restoreOnOpen = useEffectEvent(restore);
  useEffect(() => void restoreOnOpen(), []);
  return { status, restore };
}

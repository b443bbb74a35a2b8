import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { selectUserProfile } from '@/core/appState';
import { alertApi } from '@/core/endpoints';
import { useRequests } from '@/core/requests';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { AlertDatabaseUpdate, appLogger } from '@/vocabulary';

export type PublishedAlert = { id: string; message: string; type?: unknown };

const socketOptions = {
  transports: ['websocket'],
  reconnection: true,
  reconnectionDelay: 5_000,
  reconnectionDelayMax: 60_000,
  reconnectionAttempts: 5,
  forceNew: true,
};

/**
 * Calls `onChange` when the server announces changed alerts. The returned function closes the
 * socket, or keeps it from opening if `socket.io-client` is still loading.
 */
function listenForChanges(onChange: () => void): () => void {
  let isWanted = true;
  let socket: { close: () => void } | undefined;
  import('socket.io-client').then(
    ({ io }) => {
      if (!isWanted) return;
      const { API_ENDPOINT } = runtimeConfig.settings;
      socket = io(API_ENDPOINT, socketOptions).on(AlertDatabaseUpdate.reload, onChange);
    },
    (error) => appLogger.warn('The alerts socket could not be loaded', error),
  );
  return () => {
    isWanted = false;
    socket?.close();
  };
}

function parseAlerts(reply: unknown): PublishedAlert[] {
  if (!Array.isArray(reply)) return [];
  return reply
    .filter((alert) => alert?.id !== undefined && typeof alert.message === 'string')
    .map(({ id, message, type }) => ({ id: String(id), message, type }));
}

/** The alerts for the user's roles, kept current; none while the request is pending or has failed. */
export function useAlerts(): PublishedAlert[] {
  const profile = useAppSelector(selectUserProfile());
  const { locale } = useIntl();
  const { request, responses } = useRequests();
  const fetchAlerts = useEffectEvent(() =>
    request('fetchAlerts', {
      ...alertApi.getByRoles(profile.roles ?? []),
      // The browser would send its own language, which need not be the app's.
      headers: { 'Accept-Language': locale },
    }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: refetch when one of these changes.
  useEffect(() => fetchAlerts(), [profile, locale]);
  useEffect(() => listenForChanges(() => fetchAlerts()), []);
  return parseAlerts(responses.fetchAlerts);
}

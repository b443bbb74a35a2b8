import { ApolloClient, ApolloLink } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import { RetryLink } from '@apollo/client/link/retry';
import { appLogger } from '@/vocabulary';
import { authHeaders } from '../requests/authHeaders';
import { persistStorage } from '../storage';
import { type ChangedRecords, createCachePersistor } from './cachePersistor';
import { otherTabs } from './otherTabs';
import { QueryCache } from './queryCache';
import type { QueryError } from './queryError';
import { readDefinition, restLink } from './restLink';

type NetworkErrorHandler = (error: unknown) => void;

let handleNetworkError: NetworkErrorHandler = () => {};

export function setNetworkErrorHandler(handler: NetworkErrorHandler): void {
  handleNetworkError = handler;
}

const authLink = new SetContextLink(({ headers }) => ({
  headers: { ...headers, authorization: authHeaders().Authorization ?? '' },
}));

const errorLink = new ErrorLink(({ error }) => {
  appLogger.warn(`[Network error]: ${error}`);
  handleNetworkError(error);
});

/** The server did not begin with the request. */
const refusals: readonly unknown[] = [429, 503];
/** Nobody knows how far the request came. */
const interruptions: readonly unknown[] = [undefined, 502, 504];

const retryLink = new RetryLink({
  delay: { initial: 100, max: Number.POSITIVE_INFINITY, jitter: true },
  attempts: {
    max: 2,
    retryIf: (error: QueryError, operation) => {
      const { method = 'GET', isRepeatable } = readDefinition(operation).definition;
      // Repeated after an interruption, a POST could do twice what it does.
      const canRepeat = isRepeatable || ['GET', 'PUT', 'DELETE'].includes(method);
      return refusals.includes(error.status) || (canRepeat && interruptions.includes(error.status));
    },
  },
});

const cache = new QueryCache();

export const queryClient = new ApolloClient({
  cache,
  link: ApolloLink.from([authLink, errorLink, retryLink, restLink]),
  defaultOptions: {
    // A refetch in the background is not shown as loading.
    watchQuery: { notifyOnNetworkStatusChange: false },
  },
});

/** The screens that stay then ask again, as whoever they now show. */
function clearMemory(): Promise<void> {
  return new Promise((resolve) => {
    const stopListening = queryClient.onResetStore(async () => {
      stopListening();
      resolve();
    });
    queryClient
      .resetStore()
      .catch((error) => appLogger.warn(error, 'A query failed after the cache was cleared'));
  });
}

const persistor = createCachePersistor(cache, persistStorage, clearMemory);

export const cachePersistor = {
  restore: persistor.restore,
  persist: persistor.persist,
  /** Forgets the cache in memory and storage, in every tab. */
  purge: () => {
    otherTabs.tell('purged');
    return persistor.purge();
  },
};

/** What the app itself changes in the cache must last, and other tabs must know of it. */
export function keepChanges(changed: ChangedRecords): void {
  otherTabs.tell({ changed });
  persistor.keepChanges(changed);
}

otherTabs.onMessage(async (message) => {
  try {
    if (message === 'purged') return await persistor.purge();
    cache.restore(Object.assign(cache.extract(), message.changed));
    // This tab may have written a moment ago, without them.
    return await persistor.persist();
  } catch (error) {
    appLogger.error(error, 'The query cache could not follow another tab');
  }
});

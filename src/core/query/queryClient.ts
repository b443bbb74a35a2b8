import { ApolloClient, ApolloLink, Observable } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import { RetryLink } from '@apollo/client/link/retry';
import { appLogger } from '@/vocabulary';
import { authHeaders } from '../requests/authHeaders';
import { timeLimitInMs } from '../requests/startTimeLimit';
import { persistStorage } from '../storage';
import { type ChangedRecords, createCachePersistor } from './cachePersistor';
import { otherTabs } from './otherTabs';
import { QueryCache } from './queryCache';
import { networkErrorMessage, QueryError } from './queryError';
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

/** Fails a request, its retries included, that takes too long. That also aborts it. */
const timeLimitLink = new ApolloLink((operation, forward) => {
  if (readDefinition(operation).definition.mayTakeLong) return forward(operation);
  return new Observable((observer) => {
    const fail = () => observer.error(new QueryError(networkErrorMessage));
    const timer = setTimeout(fail, timeLimitInMs);
    const sending = forward(operation).subscribe(observer);
    return () => {
      clearTimeout(timer);
      sending.unsubscribe();
    };
  });
});

/** Statuses that mean the server did not process the request. */
const refusals: readonly unknown[] = [429, 503];
/** Statuses after which the request may or may not have been processed. */
const interruptions: readonly unknown[] = [undefined, 502, 504];

const retryLink = new RetryLink({
  delay: { initial: 100, max: Number.POSITIVE_INFINITY, jitter: true },
  attempts: {
    max: 2,
    retryIf: (error: QueryError, operation) => {
      const { method = 'GET', isRepeatable } = readDefinition(operation).definition;
      // Retrying an interrupted POST could apply it twice.
      const canRepeat = isRepeatable || ['GET', 'PUT', 'DELETE'].includes(method);
      return refusals.includes(error.status) || (canRepeat && interruptions.includes(error.status));
    },
  },
});

const cache = new QueryCache();

export const queryClient = new ApolloClient({
  cache,
  link: ApolloLink.from([authLink, errorLink, timeLimitLink, retryLink, restLink]),
  defaultOptions: {
    // A refetch in the background is not shown as loading.
    watchQuery: { notifyOnNetworkStatusChange: false },
  },
});

/** Resolves once the cache is empty, without waiting for the mounted queries to refetch. */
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
  stop: persistor.stop,
  /** Clears the cache in memory and storage, in every tab. */
  purge: () => {
    otherTabs.post('purged');
    return persistor.purge();
  },
};

/** Saves direct cache writes synchronously and broadcasts them to the other tabs. */
export function keepChanges(changed: ChangedRecords): void {
  otherTabs.post({ changed });
  persistor.keepChanges(changed);
}

/** Applies the cache writes and purges of other tabs to this one. Call it once, at start-up. */
export function syncCacheWithOtherTabs(): void {
  otherTabs.onMessage(async (message) => {
    try {
      // Clears only this tab's memory. The tab that sent the message has cleared the shared
      // storage, which may already hold newer records.
      if (message === 'purged') return await persistor.forget();
      cache.restore(Object.assign(cache.extract(), message.changed));
      // Persists again, because this tab may just have written its cache without `message.changed`.
      return await persistor.persist();
    } catch (error) {
      appLogger.error(error, 'The query cache could not follow another tab');
    }
  });
}

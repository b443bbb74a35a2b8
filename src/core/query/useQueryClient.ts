import { useApolloClient } from '@apollo/client/react';
import { extendQueryClient, type ResourceClient } from './extendQueryClient';

/** Returns the Apollo client from context, extended with the cache operations. */
export function useQueryClient(): ResourceClient {
  return extendQueryClient(useApolloClient());
}

import { useApolloClient } from '@apollo/client/react';
import { extendQueryClient, type ResourceClient } from './extendQueryClient';

/** The client of the provider tree, with the operations on its cache. */
export function useQueryClient(): ResourceClient {
  return extendQueryClient(useApolloClient());
}

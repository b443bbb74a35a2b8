/*
 * Provides the app's single Apollo client to all components rendered inside it.
 */
import { ApolloProvider } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { queryClient } from './queryClient';

export function QueryClientRoot({ children }: { children: ReactNode }) {
  return <ApolloProvider client={queryClient}>{children}</ApolloProvider>;
}

import type { DocumentNode } from 'graphql';
import { queryClient } from './queryClient';

type Variables = Record<string, unknown> | undefined;

// A screen that throws in its first render never subscribes to its queries, so Apollo would neither
// know of them nor replace the cached content that caused the crash.
const rendered = new Map<DocumentNode, Map<string, Variables>>();
let renderedPath: string | undefined;

/** Remembers a query of the current screen. Called during render. */
export function noteRenderedQuery(query: DocumentNode, variables: Variables): void {
  if (renderedPath !== window.location.pathname) rendered.clear();
  renderedPath = window.location.pathname;
  rendered.set(query, (rendered.get(query) ?? new Map()).set(JSON.stringify(variables), variables));
}

/** Fetches the current screen's queries again. Resolves with whether any of them succeeded. */
export async function refetchRenderedQueries(): Promise<boolean> {
  const requests = [...rendered].flatMap(([query, variants]) =>
    [...variants.values()].map((variables) =>
      queryClient.query({ query, variables, fetchPolicy: 'network-only' }),
    ),
  );
  return (await Promise.allSettled(requests)).some(({ status }) => status === 'fulfilled');
}

import { gql } from '@apollo/client';
import { CachedResourceFragment } from './cachedResource';
import type { ResourceDefinition, ResourceSearchResult } from './resourceDefinition';
import type { ResourceDocument } from './resourceDocument';

type Mutation = ResourceDefinition & { method: NonNullable<ResourceDefinition['method']> };

const normalizedAnswer = `{
  ... on CachedResource { id resourceType resource }
  ... on ResourceSearch {
    results { id resourceType resource }
    total
    related { id resourceType resource }
  }
}`;

/**
 * The definition stands in the document itself, as arguments of its one field. So the link needs
 * nothing else, and answers of definitions that differ in any of it never share a cache entry.
 */
function buildDocument<Result>(
  operation: 'query' | 'mutation',
  { name = 'response', ...definition }: ResourceDefinition,
  keptKeys?: readonly (keyof Result & string)[],
): ResourceDocument<Result> {
  const variables = ['id', 'qs'].filter((variable) =>
    definition.path.includes(`{args.${variable}}`),
  );
  // The link takes a mutation's body from the variables: as an argument it would be a cache key.
  if (operation === 'query' && definition.method) variables.push('input');

  const field = [
    ...Object.entries({ ...definition, keptKeys })
      .filter(([, value]) => value !== undefined)
      .map(([argument, value]) => `${argument}: ${JSON.stringify(value)}`),
    ...variables.map((variable) => `${variable}: $${variable}`),
  ].join(', ');
  const declarations = variables.map((variable) => `$${variable}: JSON`).join(', ');

  return gql(`${operation} ${definition.type}${declarations && `(${declarations})`} {
    ${name}(${field}) ${keptKeys ? '' : normalizedAnswer}
  }`);
}

/** Turns definitions of REST resources into the documents that the query hooks take. */
export const resourceFactory = {
  /** One resource or a list, as the path answers. */
  makeQueryDocument: <Result>(definition: ResourceDefinition) =>
    buildDocument<Result>('query', definition),

  makeSearchQueryDocument: <Found, Related = unknown>(definition: ResourceDefinition) =>
    buildDocument<ResourceSearchResult<Found, Related>>('query', {
      ...definition,
      path: `${definition.path}?{args.qs}`,
    }),

  makeMutationDocument: <Result>(definition: Mutation) =>
    buildDocument<Result>('mutation', definition),

  /** For answers that are no resources: only the kept keys, exactly as they came. */
  makeCustomQueryDocument: <Result>(
    definition: ResourceDefinition,
    keptKeys: readonly (keyof Result & string)[],
  ) => buildDocument<Result>('query', definition, keptKeys),

  makeCustomMutationDocument: <Result>(
    definition: Mutation,
    keptKeys: readonly (keyof Result & string)[],
  ) => buildDocument<Result>('mutation', definition, keptKeys),

  CachedResourceFragment,
};

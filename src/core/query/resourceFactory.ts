import { OperationTypeNode } from 'graphql';
import { cachedResourceFields } from './cachedResource';
import { field, onType, operationDocument, valueNode, variableNode } from './documentNodes';
import { objectOf, objectOrArray, oneResource, searchOf } from './parseReply';
import type { ResourceDefinition, ResourceSearchResult } from './resourceDefinition';
import type { ResourceDocument } from './resourceDocument';

type Mutation = ResourceDefinition & { method: NonNullable<ResourceDefinition['method']> };

const { QUERY, MUTATION } = OperationTypeNode;

const normalizedAnswer = [
  onType('CachedResource', cachedResourceFields),
  onType('ResourceSearch', [
    field('results', cachedResourceFields),
    field('total'),
    field('related', cachedResourceFields),
  ]),
];

/**
 * Builds a GraphQL document whose root field has the definition of the REST request as arguments.
 * The REST link needs nothing else, and two different definitions never share a cache entry.
 */
function buildDocument<Result>(
  operation: OperationTypeNode,
  { name = 'response', parseReply, ...definition }: ResourceDefinition,
  keptKeys?: readonly (keyof Result & string)[],
): ResourceDocument<Result> {
  const variables = ['id', 'qs'].filter((variable) =>
    definition.path.includes(`{args.${variable}}`),
  );
  // As an argument, the body of a query becomes part of its cache key. `restLink` reads the body of
  // queries and mutations from the variables.
  if (operation === QUERY && definition.method) variables.push('input');

  const fixed = Object.entries({ ...definition, keptKeys }).filter(
    ([, value]) => value !== undefined,
  );
  // Apollo caches a field without a selection set as one value. If that is the `response` of a
  // query, the field policy in `QueryCache` finds the resources in the value.
  const isWhole = keptKeys || (operation === QUERY && name === 'response');
  const root = field(name, isWhole ? undefined : normalizedAnswer, {
    ...Object.fromEntries(fixed.map(([argument, value]) => [argument, valueNode(value)])),
    ...Object.fromEntries(variables.map((variable) => [variable, variableNode(variable)])),
  });
  // `parseReply` is a property of the document, because a function cannot be a GraphQL argument.
  // Apollo keeps the property when it copies the document.
  return { ...operationDocument(operation, definition.type, variables, root), parseReply };
}

/** Turns definitions of REST resources into the documents that the query hooks take. */
export const resourceFactory = {
  /** Builds a query for a path that returns one resource or an array of resources. */
  makeQueryDocument: <Result>(definition: ResourceDefinition) =>
    buildDocument<Result>(QUERY, {
      parseReply: definition.path.endsWith('/{args.id}') ? oneResource : objectOrArray,
      ...definition,
    }),

  makeSearchQueryDocument: <Found, Related = unknown>(definition: ResourceDefinition) =>
    buildDocument<ResourceSearchResult<Found, Related>>(QUERY, {
      parseReply: searchOf(),
      ...definition,
      path: `${definition.path}?{args.qs}`,
    }),

  makeMutationDocument: <Result>(definition: Mutation) =>
    buildDocument<Result>(MUTATION, definition),

  /** For responses that are not resources: returns only `keptKeys`, without normalising. */
  makeCustomQueryDocument: <Result>(
    definition: ResourceDefinition,
    keptKeys: readonly (keyof Result & string)[],
  ) => buildDocument<Result>(QUERY, { parseReply: objectOf(), ...definition }, keptKeys),

  makeCustomMutationDocument: <Result>(
    definition: Mutation,
    keptKeys: readonly (keyof Result & string)[],
  ) => buildDocument<Result>(MUTATION, definition, keptKeys),
};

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
 * Embeds the definition in the document, as arguments of its root field. The REST link needs
 * nothing else, and two different definitions never share a cache entry.
 */
function buildDocument<Result>(
  operation: OperationTypeNode,
  { name = 'response', parseReply, ...definition }: ResourceDefinition,
  keptKeys?: readonly (keyof Result & string)[],
): ResourceDocument<Result> {
  const variables = ['id', 'qs'].filter((variable) =>
    definition.path.includes(`{args.${variable}}`),
  );
  // The link takes a mutation's body from the variables: as an argument it would be a cache key.
  if (operation === QUERY && definition.method) variables.push('input');

  const fixed = Object.entries({ ...definition, keptKeys }).filter(
    ([, value]) => value !== undefined,
  );
  // The cache's policy for a query's `response` needs no selection set to find the records.
  const isWhole = keptKeys || (operation === QUERY && name === 'response');
  const root = field(name, isWhole ? undefined : normalizedAnswer, {
    ...Object.fromEntries(fixed.map(([argument, value]) => [argument, valueNode(value)])),
    ...Object.fromEntries(variables.map((variable) => [variable, variableNode(variable)])),
  });
  // A function cannot be an argument. Apollo's copies of the document keep the property.
  return { ...operationDocument(operation, definition.type, variables, root), parseReply };
}

/** Turns definitions of REST resources into the documents that the query hooks take. */
export const resourceFactory = {
  /** For a path that returns one resource or an array of them. */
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

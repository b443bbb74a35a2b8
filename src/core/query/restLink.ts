/*
 * Turns a GraphQL operation into one HTTP request, and the JSON reply into the operation's `data`.
 * The arguments of the root field describe the request, while its body comes from the variables.
 * `request` leads through the steps: `send` fetches, `readBody` parses or throws, the document's
 * `parseReply` checks the structure, and the result is either cut down to `keptKeys` or
 * normalized. A failure in any step rejects the promise, which the link passes on as the
 * observer's error.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { type FieldNode, valueFromASTUntyped } from 'graphql';
import { delay } from '@/fhir';
import { serviceUrl } from '../requests/serviceUrl';
import { pathSegment } from '../safety';
import { runtimeConfig } from '../settings';
import { normalizeResourceResponse } from './normalizeResourceResponse';
import { networkErrorMessage, QueryError } from './queryError';
import type { ResourceDefinition } from './resourceDefinition';
import type { ResourceDocument } from './resourceDocument';

/**
 * `name` and `parseReply` are left out because the first becomes the field's own name and the
 * second is a property of the document.
 */
type FieldArguments = Omit<ResourceDefinition, 'name' | 'parseReply'> & {
  id?: string | number;
  qs?: string;
  keptKeys?: string[];
};

/** Returns the name of a GraphQL document's root field, and its arguments as `definition`. */
export function readDefinition({
  query,
  variables,
}: Pick<ApolloLink.Operation, 'query' | 'variables'>): {
  field: string;
  definition: FieldArguments;
} {
  // `resourceFactory` gives each document a single root field, so the first selection describes
  // the whole request.
  const field = getMainDefinition(query).selectionSet.selections[0] as FieldNode;
  // Literals and variables both end up as plain values: with the variables `{ id: 7 }`, the
  // argument `id: $id` becomes `id: 7`.
  const definition = Object.fromEntries(
    (field.arguments ?? []).map(({ name, value }) => [
      name.value,
      valueFromASTUntyped(value, variables),
    ]),
  );
  return { field: field.name.value, definition: definition as FieldArguments };
}

function resourceUrl({ endpoint = 'apiPilot', path, id, qs }: FieldArguments): string {
  // The replacements are functions because `replace` would expand patterns such as `$&` in a
  // replacement string. For example, `/Task?{args.qs}` with the `qs` "a=1" becomes "Task?a=1".
  const filled = path
    .replace(/^\//, '')
    .replace('{args.id}', () => pathSegment(String(id)))
    // `qs` is already an encoded query string.
    .replace('{args.qs}', () => qs ?? '');
  return serviceUrl(endpoint, filled);
}

/** Simulates latency in development, so that loading states are visible. */
const developmentDelay = () => delay(Math.random() * 500);

async function send(operation: ApolloLink.Operation, signal: AbortSignal): Promise<Response> {
  if (runtimeConfig.settings.ENVIRONMENT === 'development') await developmentDelay();
  const { definition } = readDefinition(operation);
  const { input } = operation.variables;
  const context = operation.getContext();
  // Headers from the context come last, so they replace those here that have the same key. Only an
  // undefined `input` means no body: `null` is sent as JSON.
  return fetch(resourceUrl(definition), {
    method: definition.method ?? 'GET',
    headers: {
      accept: 'application/json',
      ...(input !== undefined && { 'content-type': 'application/json' }),
      ...context.headers,
    },
    body: input === undefined ? undefined : JSON.stringify(input),
    signal,
  }).catch(() => {
    // An abort ends here too, with the same message as a lost connection. HTTP error statuses do
    // not: `fetch` resolves for them, and `readBody` throws.
    throw new QueryError(networkErrorMessage);
  });
}

async function readBody(response: Response): Promise<object | null> {
  if (response.status === 204) return null;
  // A body that is not JSON becomes undefined instead of throwing at once, so that a 502 with an
  // HTML page is still reported with its status below.
  const body = await response.json().catch(() => undefined);
  if (!response.ok) {
    const message = body?.message ?? `The server answered with status ${response.status}`;
    throw new QueryError(message, response, body?.issue);
  }
  if (body === undefined) throw new QueryError('The answer is no JSON', response);
  return body;
}

async function request(operation: ApolloLink.Operation, signal: AbortSignal) {
  const { field, definition } = readDefinition(operation);
  const { type, keptKeys } = definition;
  const { parseReply }: ResourceDocument = operation.query;
  const response = await send(operation, signal);
  const json = await readBody(response);
  const body = parseReply ? parseReply(json) : json;
  // Only undefined counts as a mismatch, so a `null` that the parser lets through, as after a 204,
  // remains a valid answer.
  if (body === undefined) throw new QueryError(`The ${type} reply has the wrong shape`, response);
  return {
    [field]: keptKeys ? pickKeys(body, keptKeys) : normalizeResourceResponse(body, type),
  };
}

function pickKeys(body: object | null, keys: string[]): object {
  return Object.fromEntries(Object.entries(body ?? {}).filter(([key]) => keys.includes(key)));
}

/** Executes the operations of resource documents as HTTP requests. */
export const restLink = new ApolloLink(
  (operation) =>
    new Observable((observer) => {
      const abort = new AbortController();
      request(operation, abort.signal).then(
        (data) => {
          observer.next({ data });
          observer.complete();
        },
        (error) => observer.error(error),
      );
      // Unsubscribing cancels a request that is still running; after completion this has no
      // effect.
      return () => abort.abort();
    }),
);

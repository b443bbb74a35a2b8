import type { Service } from '../requests/serviceUrl';
import type { ParseReply } from './parseReply';

/** The back-end service that a resource is requested from. Defaults to `apiPilot`. */
type ResourceEndpoint = Service;

/** A REST resource of the query client. */
export type ResourceDefinition = {
  /** FHIR resource type or kind of record: "Task", "Feed", "Kindness". */
  type: string;
  /** Path below the endpoint; "{args.id}" and "{args.qs}" take the variables of the same name. */
  path: string;
  endpoint?: ResourceEndpoint;
  method?: 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** The key of the reply in the result of a mutation. Defaults to "response". */
  name?: string;
  /** Marks an idempotent POST (its records have client-generated ids), which may be retried. */
  isRepeatable?: boolean;
  /** Removes the time limit, for requests that nobody waits for. */
  mayTakeLong?: boolean;
  /** Checks the structure of a reply. Made with `arrayOf`, `objectOf` or `searchOf`. */
  parseReply?: ParseReply;
};

export type QueryParameter = string | number | boolean | null | undefined;
export type QueryParameters = Record<string, QueryParameter | readonly QueryParameter[]>;

/** `id` and `qs` replace "{args.id}" and "{args.qs}" in the path; `input` is the request body. */
export type ResourceVariables = { id?: string | number; qs?: QueryParameters; input?: unknown };

export type ResourceRequestOptions = { variables?: ResourceVariables };

/** A search response as the hooks return it. */
export type ResourceSearchResult<Found, Related = unknown> = {
  results: Found[];
  total: number;
  related: Related[];
};

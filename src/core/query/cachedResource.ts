import { appLogger } from '@/vocabulary';
import { fields } from './documentNodes';

/** One resource in the query cache, shared by all responses that contain it. */
export type CachedResource = {
  __typename: 'CachedResource';
  /** Its reference: resource type, "/" and id. */
  id: string;
  resourceType: string;
  resource: unknown;
};

export const cachedResourceFields = fields('id', 'resourceType', 'resource');

/** A resource, or a record of the feed. The ids of feed records are numbers. */
export type Identified = { resourceType?: string; id?: string | number | null };

const localIdMark = '/local:';
let localIds = 0;

export const hasLocalId = (id: unknown) => String(id).includes(localIdMark);

export function toCachedResource(resource: Identified, type?: string): CachedResource {
  const resourceType = resource.resourceType ?? type;
  if (!resourceType) throw new Error('Invalid request type');

  if (resource.id === undefined || resource.id === null) {
    appLogger.error(
      `No id found in the response for the resource cache. This may cause cache conflicts for requests of type "${resourceType}". Should the query have been created with makeCustomQueryDocument?`,
    );
    localIds += 1;
    const id = `${resourceType}${localIdMark}${localIds}`;
    return { __typename: 'CachedResource', id, resourceType, resource };
  }
  const id = `${resourceType}/${resource.id}`;
  return { __typename: 'CachedResource', id, resourceType, resource };
}

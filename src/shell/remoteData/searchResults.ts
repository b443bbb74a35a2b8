import { ALL_WRAPPER_CLASSES, type RawResource, type Resource } from '@/fhir';
import { resourcesOfType } from './resourcesOfType';

export type SearchResult<Found = RawResource> = {
  results?: readonly Found[];
  related?: readonly RawResource[];
};

function wrap(resource: RawResource): Resource | RawResource {
  const Wrapper = ALL_WRAPPER_CLASSES[resource.resourceType ?? ''];
  return Wrapper ? new Wrapper(resource) : resource;
}

export function firstSearchResult<Found>(search?: SearchResult<Found>): Found | undefined {
  return search?.results?.[0];
}

/** Returns the first result in its wrapper class, or unchanged if its type has no such class. */
export function firstSearchResultModel<Model = Resource>(search?: SearchResult): Model | undefined {
  const first = firstSearchResult(search);
  return first && (wrap(first) as Model);
}

/**
 * Returns the related resources of one type, each in its wrapper class, or unchanged if the type
 * has no such class.
 */
export function relatedResourcesOfType<Model = Resource>(
  search: SearchResult<unknown> | undefined,
  type: string,
): Model[] {
  return resourcesOfType(search?.related, type).map((resource) => wrap(resource) as Model);
}

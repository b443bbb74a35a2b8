import { fromJS, Map as ImmutableMap } from 'immutable';
import type { RequestEvent } from './requestActions';

/** The resources of successful responses, at the path [type, "byId", id]. */
type EntitiesState = ImmutableMap<string, unknown>;

declare module '../store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: declaration merging needs an interface
  interface RootSlices {
    entities: EntitiesState;
  }
}

type AnyResource = { resourceType?: string; id?: string };

type Answer = AnyResource & {
  results?: AnyResource[];
  /** The resources to which the `results` refer, keyed by reference, such as "Task/12". */
  includes?: Record<string, AnyResource>;
  /** The resources that refer to one of the `results`, keyed by resource type. */
  reverseIncludes?: Record<string, AnyResource[]>;
};

const searchedTypes = ['CarePlan', 'Patient', 'Practitioner', 'Task', 'RelatedPerson'];

export function entitiesReducer(
  entities: EntitiesState = ImmutableMap(),
  event: RequestEvent,
): EntitiesState {
  if (event.type !== 'app/api/request/success') return entities;
  const answer = event.response as Answer;
  if (!answer.results) return store(entities, answer.resourceType, answer.id, answer);

  return entities.withMutations((draft) => {
    const storeFound = (
      type: string | undefined,
      id: string | undefined,
      resource: AnyResource,
    ) => {
      if (type && searchedTypes.includes(type)) store(draft, type, id, resource);
    };
    for (const resource of answer.results ?? []) {
      storeFound(resource.resourceType, resource.id, resource);
    }
    for (const [reference, resource] of Object.entries(answer.includes ?? {})) {
      const [type, id, ...version] = reference.split('/');
      if (version.length === 0) storeFound(type, id, resource);
    }
    for (const [type, resources] of Object.entries(answer.reverseIncludes ?? {})) {
      for (const resource of resources) storeFound(type, resource.id, resource);
    }
  });
}

function store(
  entities: EntitiesState,
  type: string | undefined,
  id: string | undefined,
  resource: AnyResource,
): EntitiesState {
  return type && id ? entities.setIn([type, 'byId', id], fromJS(resource)) : entities;
}

import { useEffect, useEffectEvent, useState } from 'react';
import { type RequestDescription, type RequestError, useRequests } from '@/core/requests';
import type { RawResource } from '@/fhir';
import { appLogger, hasShape, isJsonObject } from '@/vocabulary';
import type { ResourceKind } from './resourceKind';

export type Stored<Resource> = Resource & { id: string };

type Resources = readonly Stored<RawResource>[];
type Search = { status: 'loading' | 'failed' | 'ready'; isComplete?: boolean };
type Listener = (listName: string, change: (resources: Resources) => Resources) => void;

// Several questions may list the same resources, so each change is sent to all mounted lists.
const mountedLists = new Set<Listener>();

export type ResourceList<Resource extends RawResource> = ReturnType<
  typeof useResourceList<Resource>
>;

/**
 * Loads the subject's resources of one type, and updates the list after each change. The functions
 * that change a resource reject when the request fails.
 */
export function useResourceList<Resource extends RawResource>(
  { api, shape }: Pick<ResourceKind<Resource, never>, 'api' | 'shape'>,
  subject: string | undefined,
) {
  const { requestAsync, requestReset } = useRequests();
  const [resources, setResources] = useState<Resources>([]);
  const [search, setSearch] = useState<Search>({ status: subject ? 'loading' : 'ready' });
  const listName = `${api.name} ${subject}`;

  const isReadable = (reply: unknown): reply is Stored<RawResource> =>
    isJsonObject(reply) && typeof reply.id === 'string' && hasShape(reply, shape);

  const load = async () => {
    const requestName = `${api.name}Search`;
    setResources([]);
    setSearch({ status: subject ? 'loading' : 'ready' });
    if (!subject) return requestReset(requestName);
    const reply = await requestAsync<{ results?: unknown; total?: number }>(
      requestName,
      api.search(subject),
    ).catch(() => undefined);
    if (!Array.isArray(reply?.results)) return setSearch({ status: 'failed' });
    const found = reply.results.filter(isReadable);
    const leftOut = reply.results.length - found.length;
    if (leftOut > 0) appLogger.warn(`Left out ${leftOut} faulty record(s) of ${api.name}Search`);
    setResources(found);
    setSearch({
      status: 'ready',
      isComplete: found.length >= (reply.total ?? reply.results.length),
    });
  };

  const loadForSubject = useEffectEvent(load);
  useEffect(() => {
    void loadForSubject();
    const listener: Listener = (changed, change) => changed === listName && setResources(change);
    mountedLists.add(listener);
    return () => void mountedLists.delete(listener);
  }, [listName]);

  const send = async (name: string, request: RequestDescription) => {
    try {
      return await requestAsync(api.name + name, request);
    } catch (error) {
      // The time limit has aborted the request. The server may still have made the change, so the
      // list is loaded again.
      if ((error as RequestError | undefined)?.name === 'AbortError') void load();
      throw error;
    }
  };

  const publish = (change: (resources: Resources) => Resources) => {
    for (const listener of mountedLists) listener(listName, change);
  };

  return {
    ...search,
    options: resources as readonly Stored<Resource>[],
    retry: load,
    /** Replaces the stored resource if `resource` has an id, and creates a new one otherwise. */
    handleResourceSubmit: async (resource: Resource) => {
      const { id } = resource;
      const stored = await (id
        ? send('Patch', api.replace(id, resource))
        : send('Create', api.create(resource)));
      if (!isReadable(stored)) throw new Error(`The reply holds no ${resource.resourceType}`);
      publish((all) =>
        id ? all.map((other) => (other.id === id ? stored : other)) : [...all, stored],
      );
      return stored as Stored<Resource>;
    },
    handleResourceDelete: async (id: string) => {
      await send('Delete', api.remove(id));
      publish((all) => all.filter((other) => other.id !== id));
    },
  };
}

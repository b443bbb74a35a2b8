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

  const fetchList = async (requestName: string, ofSubject: string) => {
    const reply = await requestAsync<{ results?: unknown; total?: number } | null>(
      requestName,
      api.search(ofSubject),
    );
    if (!Array.isArray(reply?.results)) throw new Error(`The reply to ${requestName} has no list`);
    const found = reply.results.filter(isReadable);
    const leftOut = reply.results.length - found.length;
    if (leftOut > 0) appLogger.warn(`Left out ${leftOut} faulty record(s) of ${requestName}`);
    return { found, isComplete: found.length >= (reply.total ?? reply.results.length) };
  };

  const load = async () => {
    const requestName = `${api.name}Search`;
    setResources([]);
    setSearch({ status: subject ? 'loading' : 'ready' });
    if (!subject) return requestReset(requestName);
    try {
      const { found, isComplete } = await fetchList(requestName, subject);
      setResources(found);
      setSearch({ status: 'ready', isComplete });
    } catch {
      setSearch({ status: 'failed' });
    }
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

  const save = async (name: string, request: RequestDescription) => {
    const stored = await send(name, request);
    if (!isReadable(stored)) throw new Error(`The reply to ${api.name}${name} holds no record`);
    publish((all) =>
      all.some(({ id }) => id === stored.id)
        ? all.map((other) => (other.id === stored.id ? stored : other))
        : [...all, stored],
    );
    return stored as Stored<Resource>;
  };

  return {
    ...search,
    options: resources as readonly Stored<Resource>[],
    retry: load,
    handleResourceSubmit: (resource: Stored<Resource>) =>
      save('Patch', api.replace(resource.id, resource)),
    /**
     * Returns the function that saves one new resource. After a failure the server may hold the
     * resource all the same. The next call then changes that one and creates no second one.
     */
    startCreate: () => {
      const knownIds = resources.map(({ id }) => id);
      const attempts: Resource[] = [];
      return async (resource: Resource) => {
        const { found } =
          attempts.length > 0 && subject
            ? await fetchList(`${api.name}Check`, subject)
            : { found: [] };
        const added = found.filter(({ id }) => !knownIds.includes(id));
        for (const earlier of attempts) {
          const created = added.find((record) => holds(record, earlier));
          if (!created) continue;
          attempts.push(resource);
          const serverFields = Object.entries(created).filter(([field]) => !(field in earlier));
          const changed = { ...Object.fromEntries(serverFields), ...resource };
          return save('Patch', api.replace(created.id, changed));
        }
        attempts.push(resource);
        return save('Create', api.create(resource));
      };
    },
    handleResourceDelete: async (id: string) => {
      await send('Delete', api.remove(id));
      publish((all) => all.filter((other) => other.id !== id));
    },
  };
}

/** Whether the stored value has everything that was sent. The server may have added more. */
function holds(stored: unknown, sent: unknown): boolean {
  if (!(sent instanceof Object)) return stored === sent;
  if (!(stored instanceof Object)) return false;
  const values = new Map(Object.entries(stored));
  return Object.entries(sent).every(([field, value]) => holds(values.get(field), value));
}

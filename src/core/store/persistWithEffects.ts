import { fromJS, is } from 'immutable';
import type { Action } from 'redux';
import { KEY_PREFIX, type PersistState, persistReducer, REHYDRATE } from 'redux-persist';
import { appLogger } from '@/vocabulary';
import type { Changes } from '../storage';
import { type Command, type SliceReducer, splitCommands, withCommands } from './commands';
import type { RootSlices, RootState } from './rootState';
import { type MergeUnread, type SharedStorage, sharedStorage } from './sharedStorage';
import { withInitialShapes } from './withInitialShapes';

/** A persisted slice also carries redux-persist's own state. */
type Persisted<State> = State & { _persist?: PersistState };

type PersistedSlice<State> = {
  key: keyof RootSlices;
  /** Fields that are not stored. */
  blacklist?: string[];
  mergeUnread?: MergeUnread<State>;
  /** Whether the lists of the slice keep what several tabs add to them. */
  mergesLists?: boolean;
  storage?: SharedStorage;
};

type Fields = Record<string, unknown>;

/** Dispatched when another tab has changed a persisted slice. `payload` has the changed fields. */
export type ForeignChange = {
  type: 'crosstab/REHYDRATE_IF_CHANGED';
  key: string;
  payload: Fields;
};

/** Persists a slice on each change and rehydrates it at start-up. `reducer` may return commands. */
export function persistWithEffects<State extends object, Event extends Action>(
  {
    key,
    blacklist = [],
    mergeUnread,
    mergesLists,
    storage = sharedStorage,
  }: PersistedSlice<NoInfer<State>>,
  reducer: SliceReducer<State, Event>,
): SliceReducer<Persisted<State>, Event> {
  let root: RootState;
  let commands: readonly Command[];
  let initial: State | undefined;

  if (mergesLists) storage.mergeLists(KEY_PREFIX + key);
  if (mergeUnread) {
    const merge = mergeUnread as MergeUnread<Fields>;
    storage.setMergeUnread(KEY_PREFIX + key, (stored, changed) =>
      merge(withInitialShapes(stored, initial), changed),
    );
  }

  const persisted = persistReducer<State, Action>(
    {
      key,
      blacklist,
      storage,
      // `sharedStorage` has its own timeout, and never overwrites an entry that it could not read.
      timeout: 0,
      migrate: async (stored) => stored && withInitialShapes(stored, initial),
      writeFailHandler: (error) => appLogger.error(error, `Saving the state "${key}" failed`),
    },
    (slice, action) => {
      const [next, asked] = splitCommands(reducer(slice, action as Event, root));
      commands = asked;
      return next;
    },
  );

  /** Saves changed fields synchronously: redux-persist writes too late for an unloading page. */
  function keepChanges(sliceBefore: object, slice: object): void {
    const before: Fields = { ...sliceBefore };
    const after: Fields = { ...slice };
    const changes: Changes<string> = {};
    for (const name of Object.keys({ ...before, ...after })) {
      if (before[name] === after[name] || [...blacklist, '_persist'].includes(name)) continue;
      const text = JSON.stringify(after[name]) ?? null;
      // Skips new objects with equal content, such as the app config that each screen refetches.
      if (text !== JSON.stringify(before[name])) changes[name] = text;
    }
    if (Object.keys(changes).length > 0) storage.keepChanges(KEY_PREFIX + key, changes);
  }

  return (slice, action, rootBefore) => {
    let event: Action = action;
    if (slice && isForeignChange(action) && action.key === key) {
      const payload = withInitialShapes(action.payload, initial);
      // Before rehydration the action is ignored: rehydration will read the newest fields anyway.
      if (!slice._persist?.rehydrated || holdsAlready(slice, payload)) return slice;
      event = { type: REHYDRATE, key, payload } as Action;
    }
    root = rootBefore;
    commands = [];
    const next = persisted(slice as never, event);
    initial ??= next;
    if (slice?._persist?.rehydrated && next !== slice && event === action) {
      // `keepChanges` runs first, because another command may unload the page.
      commands = [() => keepChanges(slice, next), ...commands];
    }
    return commands.length > 0 ? withCommands(next, ...commands) : next;
  };
}

/**
 * Returns the command that a slice runs when it is reset. The command removes a stored entry that
 * could not be read so far, because a later read would restore it.
 */
export function discardUnreadSlice(key: keyof RootSlices): () => Promise<unknown> {
  return () => sharedStorage.removeIfUnread(KEY_PREFIX + key);
}

/** Whether the slice has started from its initial state, because its entry could not be read. */
export function isSliceUnread(key: keyof RootSlices): boolean {
  return sharedStorage.isUnread(KEY_PREFIX + key);
}

function isForeignChange(action: Action): action is ForeignChange {
  return action.type === 'crosstab/REHYDRATE_IF_CHANGED';
}

function holdsAlready(slice: object, payload: Fields): boolean {
  const values: Fields = { ...slice };
  return Object.entries(payload).every(([name, value]) => is(fromJS(values[name]), fromJS(value)));
}

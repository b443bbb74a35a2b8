/*
 * Combines slice reducers into one reducer over an Immutable map. An action passes through each
 * slice in turn; the results go into a draft, and the commands are gathered in the same order into
 * one `withCommands` result, which `collectCommands` unpacks.
 */
import { Map as ImmutableMap } from 'immutable';
import type { UnknownAction } from 'redux';
import {
  type Command,
  type Reduced,
  type SliceReducer,
  splitCommands,
  withCommands,
} from './commands';
import type { RootSlices, RootState } from './rootState';

/** Slice reducers by key. Each may declare a narrower action type. */
export type SliceReducers = {
  [Key in keyof RootSlices]?: SliceReducer<NonNullable<RootSlices[Key]>, never>;
};

const emptyRoot = ImmutableMap() as unknown as RootState;

export function createRootReducer(slices: SliceReducers, injected: SliceReducers = {}) {
  // An injected reducer replaces a built-in one with the same key.
  const reducers = Object.entries({ ...slices, ...injected }) as [
    keyof RootSlices,
    SliceReducer<RootSlices[keyof RootSlices]>,
  ][];

  return (root = emptyRoot, action: UnknownAction): Reduced<RootState> => {
    const commands: Command[] = [];
    const next = root.withMutations((draft) => {
      for (const [key, reduce] of reducers) {
        // Reads from `root`, not `draft`, so that no slice sees another's update from the same
        // action.
        const [slice, asked] = splitCommands(reduce(root.get(key), action, root));
        draft.set(key, slice);
        commands.push(...asked);
      }
    });
    return withCommands(next, ...commands);
  };
}

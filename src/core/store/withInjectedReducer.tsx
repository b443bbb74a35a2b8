/*
 * Holds a screen back until its reducer is in the store: the wrapper renders nothing, a layout
 * effect registers the reducer and rebuilds the root reducer, and the state change then renders
 * the screen.
 */
import { type ComponentType, useLayoutEffect, useState } from 'react';
import type { SliceReducer } from './commands';
import type { RootSlices } from './rootState';
import { useAppStore } from './storeHooks';

/** Injects a screen's reducer before its first render. The slice stays after unmount. */
export function withInjectedReducer<Key extends keyof RootSlices, Props extends object>(
  { key, reducer }: { key: Key; reducer: SliceReducer<NonNullable<RootSlices[Key]>, never> },
  Screen: ComponentType<Props>,
) {
  return function ScreenWithReducer(props: Props) {
    const store = useAppStore();
    // True at once when an earlier mount has already injected this same reducer.
    const [isInjected, setIsInjected] = useState(store.injectedReducers[key] === reducer);

    // React renders an update made in a layout effect before the browser paints, so the empty pass
    // is not seen.
    useLayoutEffect(() => {
      if (store.injectedReducers[key] !== reducer) {
        Object.assign(store.injectedReducers, { [key]: reducer });
        store.recreateReducers();
      }
      setIsInjected(true);
    }, [store]);

    return isInjected ? <Screen {...props} /> : null;
  };
}

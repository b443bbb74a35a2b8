import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { shareHeight, statusHeight } from '@/ui';

type Place = HTMLElement | null;

const PlaceContext = createContext<readonly [Place, (place: Place) => void]>([null, () => {}]);

/** Lets the current screen tell the app-wide loader where to render. */
export function StatusPlaceProvider({ children }: { children: ReactNode }) {
  const state = useState<Place>(null);
  const [place] = state;
  useEffect(() => (place ? shareHeight(place, statusHeight) : undefined), [place]);
  return <PlaceContext value={state}>{children}</PlaceContext>;
}

/**
 * The row of a screen in which the app-wide loader renders. The content above it shrinks, so that
 * the loader covers nothing.
 */
export function StatusPlace() {
  const [, setPlace] = use(PlaceContext);
  return <div ref={setPlace} style={{ flexShrink: 0 }} />;
}

/** Returns the `StatusPlace` of the current screen, if there is one. */
export const useStatusPlace = () => use(PlaceContext)[0];

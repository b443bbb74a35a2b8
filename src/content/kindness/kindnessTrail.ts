import type { Location } from 'history';

/**
 * History state of the form and the result screen: the number of steps back to the wall, if the
 * user came from there.
 */
type KindnessTrail = { stepsFromWall?: number };

export const afterWall: KindnessTrail = { stepsFromWall: 1 };

export const stepsFromWall = ({ state }: Location) =>
  (state as KindnessTrail | null)?.stepsFromWall;

/** Returns the history state for the screen that is opened from `location`. */
export function extendTrail(location: Location): KindnessTrail {
  const steps = stepsFromWall(location);
  return { stepsFromWall: steps && steps + 1 };
}

import type { Location } from 'history';

/**
 * History state of the form and the result screen: the number of steps back to the wall, if the
 * user came from there.
 */
type KindnessTrail = { stepsFromWall?: number };

export const afterWall: KindnessTrail = { stepsFromWall: 1 };

export const stepsFromWall = ({ state }: Location) =>
  (state as KindnessTrail | null)?.stepsFromWall;

/** The state of the entry that follows this one. */
export function extendTrail(location: Location): KindnessTrail {
  const steps = stepsFromWall(location);
  return { stepsFromWall: steps && steps + 1 };
}

/*
 * Lists the locations of the requisition system with display names taken from `Region`, and adds a
 * mock one outside production.
 */
import { Region } from '../regions';

type TessikLocation = Readonly<{ code: string; display: string }>;

export const DEFAULT_TESSIK_PROVINCE = 'ev';

/** The regions that the laboratory's requisition system serves. */
export const TESSIK_LOCATIONS: readonly TessikLocation[] = [
  { code: 'ev', display: Region['VM-EV'] },
  { code: 'au', display: Region['VM-AU'] },
];

/**
 * A call without an environment gets the mock too. The spread makes a new array, so the shared
 * list stays unchanged.
 */
export function getTessikLocations(environment?: string): readonly TessikLocation[] {
  if (environment === 'production') return TESSIK_LOCATIONS;
  return [...TESSIK_LOCATIONS, { code: 'mock', display: 'Mock' }];
}

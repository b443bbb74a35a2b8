/*
 * Reference data for each region, keyed by its code. The `Record` type makes the compiler demand
 * an entry for every `RegionCode`. `locations` measures its clinics from these coordinates, so
 * moving a city moves all the clinics of its region.
 */
import type { RegionCode } from '../appConstants';

/**
 * The letters are all different, so a letter identifies one region. They can't be derived from the
 * code: `VM-LR` has N, as L belongs to `VM-LK`.
 */
type Place = {
  /** The first letter of the region's postal codes. */
  letter: string;
  /**
   * In degrees; the longitudes are negative because they lie west of Greenwich.
   */
  latitude: number;
  longitude: number;
  population: number;
};

/** The largest city of each region, and how many people live there and around it. */
export const places: Record<RegionCode, Place> = {
  'VM-EV': { letter: 'V', latitude: 49.3, longitude: -123.1, population: 4_900_000 },
  'VM-BR': { letter: 'B', latitude: 51.1, longitude: -114.2, population: 4_100_000 },
  'VM-LK': { letter: 'L', latitude: 50.5, longitude: -104.7, population: 1_200_000 },
  'VM-AU': { letter: 'A', latitude: 49.9, longitude: -97.2, population: 1_300_000 },
  'VM-GL': { letter: 'G', latitude: 45.2, longitude: -79.5, population: 13_900_000 },
  'VM-MV': { letter: 'M', latitude: 46.4, longitude: -72.6, population: 8_200_000 },
  'VM-DV': { letter: 'D', latitude: 46.1, longitude: -66.3, population: 760_000 },
  'VM-CH': { letter: 'C', latitude: 44.9, longitude: -63.6, population: 940_000 },
  'VM-MR': { letter: 'R', latitude: 46.4, longitude: -63.0, population: 150_000 },
  'VM-HD': { letter: 'H', latitude: 48.6, longitude: -62.9, population: 530_000 },
  'VM-LR': { letter: 'N', latitude: 61.2, longitude: -135.4, population: 41_000 },
  'VM-FR': { letter: 'F', latitude: 62.5, longitude: -114.3, population: 44_000 },
  'VM-PC': { letter: 'P', latitude: 64.1, longitude: -88.6, population: 38_000 },
};

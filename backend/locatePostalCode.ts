import { healthRegions, regions } from './appConstants';
import { places } from './data/places';

/** The first letter tells the region, the digit after it the health region. */
export function locatePostalCode(postalCode: string) {
  const [, letter, digitText] = /^([a-z])(\d)[a-z]/i.exec(postalCode.trim()) ?? [];
  const code = regions.find(({ code }) => places[code].letter === letter?.toUpperCase())?.code;
  if (!code) return undefined;
  const digit = Number(digitText);
  const healthRegion = healthRegions[code][digit % healthRegions[code].length];
  return { code, digit, healthRegionTag: `geo:hruid:${healthRegion?.id}` };
}

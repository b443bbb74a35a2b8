import type { RawHumanName } from '../base/raw';
import { HumanName } from './humanName';

/** Returns a copy of the person in which the `text` of each name is its display name. */
export function deriveDisplayNames<P extends { name?: RawHumanName[] }>(person: P): P {
  if (!person.name) return { ...person };
  return { ...person, name: person.name.map(HumanName.getHumanNameWithDisplayText) };
}

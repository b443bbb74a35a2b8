import type { RawHumanName } from '../base/raw';
import { HumanName } from './humanName';

/** A copy of the person whose names say in full how they are shown. */
export function deriveDisplayNames<P extends { name?: RawHumanName[] }>(person: P): P {
  if (!person.name) return { ...person };
  return { ...person, name: person.name.map(HumanName.getHumanNameWithDisplayText) };
}

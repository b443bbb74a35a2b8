import type { RawContactPoint } from '../base/raw';
import { ContactPoint } from './contactPoint';
import { Telecom } from './telecom';

type Reachable = { telecom?: RawContactPoint[] };

/** Property, for `withProperties`, that holds the preferred e-mail address. */
export const emailProperty = { read: Telecom.getDefaultEmail, write: Telecom.setDefaultEmail };

/** Returns the first contact point in the array, whatever its rank. */
export function firstContactPoint(
  reachable: Reachable | undefined,
  system: string,
): RawContactPoint | undefined {
  return reachable?.telecom?.find((contact) => contact.system === system);
}

/** Appends a contact point without a rank. The others keep their order. */
export function appendContactPoint(
  reachable: Reachable,
  system: string,
  value: string,
  use?: string,
): void {
  reachable.telecom = [...(reachable.telecom ?? []), new ContactPoint(system, value, use)];
}

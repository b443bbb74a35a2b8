import type { RawContactPoint } from '../base/raw';
import { ContactPoint } from './contactPoint';
import { Telecom } from './telecom';

type Reachable = { telecom?: RawContactPoint[] };

/** The e-mail address to write to, as a property of a wrapper. */
export const emailProperty = { read: Telecom.getDefaultEmail, write: Telecom.setDefaultEmail };

/** By the order of the array, not by rank. */
export function firstContactPoint(
  reachable: Reachable | undefined,
  system: string,
): RawContactPoint | undefined {
  return reachable?.telecom?.find((contact) => contact.system === system);
}

/** Without a rank, and without reordering the others. */
export function appendContactPoint(
  reachable: Reachable,
  system: string,
  value: string,
  use?: string,
): void {
  reachable.telecom = [...(reachable.telecom ?? []), new ContactPoint(system, value, use)];
}

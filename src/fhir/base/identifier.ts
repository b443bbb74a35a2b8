/*
 * Gathers identifier systems, health card helpers and access to a resource's identifier list in
 * one object. Setting and getting both find an entry by its exact system.
 */
import {
  formatPhnDisplay,
  getPhnSegment,
  maskPhn,
  otherPhnOptions,
  phnDelimiter,
  provinces,
} from './healthCard';
import { identifierSystems } from './identifierSystems';
import type { RawIdentifier } from './raw';

type Identified = { identifier?: RawIdentifier[] };

/** Sets the identifier for `system`. Null and undefined remove the identifier, '' is stored. */
function setIdentifier(
  resource: Identified,
  value: string | null | undefined,
  system: string,
): void {
  // Every entry of the system is dropped, so duplicates go too.
  const others = resource.identifier?.filter((identifier) => identifier.system !== system);
  if (value !== null && value !== undefined) {
    // The new entry holds value and system alone; other fields of the replaced one, such as
    // period, are lost.
    resource.identifier = [...(others ?? []), { value, system }];
  } else if (others) {
    resource.identifier = others;
  }
}

function getIdentifierValue(resource: Identified, system: string): string | null {
  return resource.identifier?.find((identifier) => identifier.system === system)?.value ?? null;
}

export const Identifier = {
  ...identifierSystems,
  phnDelimiter,
  provinces,
  otherPhnOptions,
  formatPhnDisplay,
  maskPhn,
  getPhnSegment,
  setIdentifier,
  getIdentifierValue,
};

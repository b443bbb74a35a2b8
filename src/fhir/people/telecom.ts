import type { RawContactPoint } from '../base/raw';
import { CONTACT_RANK, ContactPointSystem } from './contactCodes';
import { ContactPoint } from './contactPoint';

type Contacts = readonly RawContactPoint[] | null | undefined;
type Reachable = { telecom?: RawContactPoint[] };

function sortByPriority(list: readonly RawContactPoint[]): RawContactPoint[] {
  return [...list].sort((a, b) => compareSystems(a?.system, b?.system) || rankOf(a) - rankOf(b));
}

// A contact without a rank sorts directly after the preferred one, which has rank 1.
const rankOf = (contact: RawContactPoint | null) => contact?.rank || 1.1;

function compareSystems(a: string | undefined, b: string | undefined): number {
  if (a === b) return 0;
  if (!a || !b) return a ? -1 : 1;
  return a < b ? -1 : 1;
}

function getValue(
  list: Contacts,
  system: string,
  rank?: number,
): RawContactPoint | null | undefined {
  if (!list) return null;
  return sortByPriority(list).find(
    (contact) => contact?.system === system && (rank === undefined || contact.rank === rank),
  );
}

function setValue(
  resource: Reachable,
  system: string,
  rank: number | undefined,
  value: string | undefined,
  use?: string,
): void {
  const existing = getValue(resource.telecom, system, rank);
  if (!existing) {
    putFirst(resource, new ContactPoint(system, value, use, rank));
  } else if (ContactPoint.isOriginalEmailAddress(existing) && existing.value !== value) {
    putFirst(resource, new ContactPoint(existing.system, value, existing.use, existing.rank));
  } else {
    existing.value = value;
    existing.use = use;
    rankAnew(resource, system);
  }
}

function addValue(resource: Reachable, system: string, rank: number, value: string): void {
  putFirst(resource, new ContactPoint(system, value, undefined, rank));
}

// Of contacts with the same rank, resolveDuplicateRanks moves all but the first one down. So the
// new contact is put first to keep its rank.
function putFirst(resource: Reachable, contact: ContactPoint): void {
  resource.telecom = [contact, ...(resource.telecom ?? [])];
  rankAnew(resource, contact.system);
}

function rankAnew(resource: Reachable, system: string | undefined): void {
  resolveDuplicateRanks(resource.telecom ?? [], system);
  resource.telecom = sortByPriority(resource.telecom ?? []);
}

/**
 * Makes ranks unique: the first contact with a rank keeps it, the others get higher numbers. A
 * contact with rank 0 counts as one without a rank, and is left alone.
 */
function resolveDuplicateRanks(list: readonly RawContactPoint[], system?: string): void {
  const ranked = list.filter(
    (contact): contact is RawContactPoint & { rank: number } =>
      Number.isInteger(contact?.rank) &&
      Number(contact.rank) >= 1 &&
      (!system || contact.system === system),
  );
  let taken = 0;
  for (const contact of ranked.sort((a, b) => a.rank - b.rank)) {
    contact.rank = Math.max(contact.rank, taken + 1);
    taken = contact.rank;
  }
}

function getPhone(list: Contacts, rank?: number) {
  return getValue(list, ContactPointSystem.phone, rank);
}

/** Returns the phone with the best rank, and the one with the rank for alternate contacts. */
function getDefaultPhoneContacts(list: Contacts): {
  preferred?: RawContactPoint | null;
  alternate?: RawContactPoint | null;
} {
  if (!list?.length) return {};
  return { preferred: getPhone(list), alternate: getPhone(list, CONTACT_RANK.alternate) };
}

function elevenDigitNumber(text: string | null | undefined): string | undefined {
  const digits = text?.replace(/\D/g, '');
  return digits?.length === 10 ? `1${digits}` : digits;
}

/** Reads and changes the contacts of a person or place, which are sorted by preference. */
export const Telecom = {
  sortByPriority,
  getValue,
  setValue,
  addValue,
  resolveDuplicateRanks,
  setDefaultEmail: (resource: Reachable, email: string | undefined) =>
    setValue(resource, ContactPointSystem.email, undefined, email),
  getDefaultEmail: ({ telecom }: Reachable) =>
    telecom ? getValue(telecom, ContactPointSystem.email)?.value : null,
  setDefaultPhone: (resource: Reachable, value: string | undefined, use?: string, rank?: number) =>
    setValue(resource, ContactPointSystem.phone, rank, value, use),
  getPhone,
  getUrl: (list: Contacts, rank?: number) => getValue(list, ContactPointSystem.url, rank),
  getDefaultPhoneContacts,
  elevenDigitNumber,
};

import { CONTACT_RANK, type RawContactPoint, replaceEntry } from '@/fhir';
import { answerValuesToArray } from '@/inputs';
import type { PhoneAnswer } from '@/questionnaire/answers';
import { type Entries, toEntries } from './entries';

export type TelecomValue = {
  email?: { value?: string | null };
  phone?: PhoneAnswer & { rank?: number };
};

export const isAlternate = ({ rank }: RawContactPoint) => rank === CONTACT_RANK.alternate;

/**
 * Returns one entry with the first e-mail address and the first phone number, or undefined if the
 * person has neither.
 */
export function telecomFromFhir(
  points: readonly RawContactPoint[] = [],
): Entries<TelecomValue> | undefined {
  const email = points.find(({ system }) => system === 'email');
  const phone = points.find(({ system }) => system === 'phone');
  if (!email && !phone) return undefined;
  return toEntries([
    {
      email: { value: email?.value },
      phone: { value: phone?.value, use: phone?.use, rank: phone?.rank },
    },
  ]);
}

export function telecomToFhir(entries?: Entries<TelecomValue> | null): RawContactPoint[] {
  const values = (answerValuesToArray(entries) ?? []) as TelecomValue[];
  return values.flatMap(({ email, phone }) => [
    ...(email?.value ? [{ system: 'email', value: email.value }] : []),
    ...(phone?.value
      ? [{ system: 'phone', value: phone.value, use: phone.use ?? undefined, rank: phone.rank }]
      : []),
  ]);
}

/** Replaces the e-mail address and phone number that the form showed with the form's values. */
export function writeTelecom(
  stored: RawContactPoint[] | undefined,
  entries: Entries<TelecomValue> | undefined,
  kind: 'preferred' | 'alternate',
): RawContactPoint[] {
  const points = telecomToFhir(entries);
  const alternate = kind === 'alternate';
  return ['email', 'phone'].reduce(
    (telecom, system) =>
      replaceEntry(
        telecom,
        (point) => point.system === system && isAlternate(point) === alternate,
        (shown) => {
          const point = points.find((one) => one.system === system);
          if (!point) return undefined;
          // Extensions, such as "verified", and the period belong to the old value.
          const kept = point.value === shown?.value ? shown : { use: shown?.use };
          return { ...kept, ...point, rank: alternate ? CONTACT_RANK.alternate : shown?.rank };
        },
      ),
    stored ?? [],
  );
}

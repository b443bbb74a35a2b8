import { HumanName, type RawHumanName } from '@/fhir';
import { answerValuesToArray } from '@/inputs';
import { isEmptyAnswer } from '@/questionnaire/model';
import { type Entries, toEntries } from './entries';

export type NameValue = Omit<RawHumanName, 'given' | 'prefix'> & {
  given?: Entries<string | undefined>;
  prefix?: string | null;
};

export function emptyHumanName(withMiddleName = true): NameValue {
  return nameFromFhir({}, withMiddleName);
}

/** Adds an empty entry for a missing given name, because the form has one input per entry. */
export function nameFromFhir(
  { given = [], prefix, ...name }: RawHumanName,
  withMiddleName = true,
): NameValue {
  const length = Math.max(given.length, withMiddleName ? 2 : 1);
  return {
    ...name,
    given: toEntries(Array.from({ length }, (_, slot) => given[slot])),
    prefix: prefix?.[0],
  };
}

export function namesFromFhir(
  names?: readonly RawHumanName[],
  withMiddleName = true,
): Entries<NameValue> {
  return toEntries(
    (names?.length ? names : [{}]).map((name) => nameFromFhir(name, withMiddleName)),
  );
}

function nameToFhir({ given: slots, prefix, ...fields }: NameValue): RawHumanName {
  const given = (answerValuesToArray(slots) ?? []) as string[];
  if (given.length === 2 && given[1] === '') given.pop();
  const name = { ...fields, given, prefix: prefix ? [prefix] : undefined };
  return Object.fromEntries(Object.entries(name).filter(([, value]) => !isEmptyAnswer(value)));
}

export function namesToFhir(entries?: Entries<NameValue> | null): RawHumanName[] {
  const names = ((answerValuesToArray(entries) ?? []) as NameValue[]).map(nameToFhir);
  return names.length === 1 && isEmptyAnswer(names[0]) ? [] : names;
}

/** The name with a new display text, and with the stored prefixes that the form does not show. */
export function writeName(value: NameValue, stored?: RawHumanName): RawHumanName | undefined {
  const name = nameToFhir(value);
  if (!name.given?.[0] && !name.family) return undefined;
  const prefix = [...(name.prefix ?? []), ...(stored?.prefix?.slice(1) ?? [])];
  return HumanName.getHumanNameWithDisplayText({ ...name, ...(prefix.length > 0 && { prefix }) });
}

export const previousNameFromFhir = (name?: RawHumanName) => name?.text || name?.given?.join(' ');

export function previousNameToFhir(text?: string, stored?: RawHumanName): RawHumanName | undefined {
  // Without `text`, the form showed only the given names, so keep the family name.
  const family = stored?.text ? undefined : stored?.family;
  if (!text && !family) return undefined;
  return { ...stored, use: 'old', text: undefined, given: text ? [text] : undefined, family };
}

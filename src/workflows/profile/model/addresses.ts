import { Address, type RawAddress } from '@/fhir';
import type { AddressAnswer } from '@/questionnaire/answers';
import { isEmptyAnswer } from '@/questionnaire/model';

export function addressFromFhir(address: RawAddress = {}): AddressAnswer {
  const { text, line: [line1, line2] = [], city, state, postalCode, country, use, type } = address;
  return {
    text: text || Address.buildAddressTextFromFhir(address),
    line1,
    line2,
    city,
    state: state?.toUpperCase(),
    postalCode,
    country,
    use,
    type,
  };
}

/** Keeps the fields of the `stored` address that the form lacks: further lines, district, period. */
export function addressToFhir(
  value?: AddressAnswer | null,
  stored: RawAddress = {},
): RawAddress | undefined {
  if (!value) return undefined;
  const lines = [value.line1, value.line2, ...(stored.line?.slice(2) ?? [])].flatMap(
    (line) => line || [],
  );
  const fields = (['city', 'state', 'postalCode', 'country', 'type', 'use'] as const).map(
    (field) => value[field] ?? undefined,
  );
  const address = { ...stored, ...Address.buildAddress(lines, ...fields) };
  return Object.fromEntries(Object.entries(address).filter(([, field]) => !isEmptyAnswer(field)));
}

/** Ignores country, use and type, because the input fills them in by itself. */
export function isBlankAddress(value?: AddressAnswer | null): boolean {
  return isEmptyAnswer([value?.line1, value?.line2, value?.city, value?.state, value?.postalCode]);
}

/*
 * Builds value sets in their expanded form from plain tables of code and display text, once on
 * load.
 */
import { FHIR_STANDARD_URL_BASE } from '../base/urls';
import { countryNames } from './countryNames';

/**
 * Entries keep the key order of `displays`, so a table must already be in the order wanted, and
 * all entries share one `system`.
 */
function valueSet(id: string, name: string, system: string, displays: Record<string, string>) {
  const contains = Object.entries(displays).map(([code, display]) => ({ code, display, system }));
  return {
    resourceType: 'ValueSet',
    id,
    name,
    status: 'active',
    expansion: { identifier: null, timestamp: '2019-11-01T09:29:23.356+11:00', contains },
  };
}

/** Value sets that include all their codes, so that no request is needed to expand them. */
export const PREDEFINED_VALUE_SETS = [
  valueSet('days-of-week', 'DaysOfWeek', `${FHIR_STANDARD_URL_BASE}/fhir/days-of-week`, {
    mon: 'Monday',
    tue: 'Tuesday',
    wed: 'Wednesday',
    thu: 'Thursday',
    fri: 'Friday',
    sat: 'Saturday',
    sun: 'Sunday',
  }),
  valueSet('iso3166-1-2', 'Iso3166-1-2', 'urn:iso:std:iso:3166', countryNames),
] as const;

// The phone library and its rules for all countries weigh 30 kB. Import this folder only from
// lazily loaded screens, so that it stays out of the app's first chunk.
export { checkPhone } from './checkPhone';
export { formatPhone, normalizePhone } from './formatPhone';
export { homeCountry, parsePhone } from './parsePhone';
export {
  callingCodeOf,
  countryOfNumber,
  nationalDigits,
  phoneCountries,
  toInternational,
} from './phoneCountries';

// With the number plans of all countries it weighs 30 kB: import it only from what screens load.
export { checkPhone } from './checkPhone';
export { formatPhone, normalizePhone } from './formatPhone';
export { homeCountry, parsePhone } from './parsePhone';
export { callingCodeOf, countryOfNumber, phoneCountries, toInternational } from './phoneCountries';

import { provinces } from '../base/healthCard';

// biome-ignore format: one state a line would take 50 lines
const usStates = [
  'al', 'ak', 'az', 'ar', 'ca', 'co', 'ct', 'de', 'fl', 'ga', 'hi', 'id', 'il', 'in', 'ia', 'ks', 'ky',
  'la', 'me', 'md', 'ma', 'mi', 'mn', 'ms', 'mo', 'mt', 'ne', 'nv', 'nh', 'nj', 'nm', 'ny', 'nc', 'nd',
  'oh', 'ok', 'or', 'pa', 'ri', 'sc', 'sd', 'tn', 'tx', 'ut', 'vt', 'va', 'wa', 'wv', 'wi', 'wy',
];

export const VelmoranPostalCodeRegx = /^[a-z]\d[a-z]\s?\d[a-z]\d$/i;
// The separator and the last four digits are each optional: "12345-" and "123456789" match too.
export const USAZipCodeRegx = /^\d{5}[-\s]?(\d{4})?$/;

type Text = string | null | undefined;

export function isValidVelmoraProvince(code: Text): boolean {
  return Object.keys(provinces).includes(code?.toLowerCase() ?? '');
}

export function isValidUsProvince(code: Text): boolean {
  return usStates.includes(code?.toLowerCase() ?? '');
}

export function isValidVelmoraAndUSProvince(code: Text): boolean {
  return isValidVelmoraProvince(code) || isValidUsProvince(code);
}

export function isValidVelmoraPostalCode(text: Text): boolean {
  return VelmoranPostalCodeRegx.test(text ?? '');
}

export function isValidUsPostalCode(text: Text): boolean {
  return USAZipCodeRegx.test(text ?? '');
}

export function isValidPostalCode(text: Text): boolean {
  return isValidVelmoraPostalCode(text) || isValidUsPostalCode(text);
}

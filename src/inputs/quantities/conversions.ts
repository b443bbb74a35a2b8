import { latinDigits } from '../basics/latinDigits';

/** A number, or text as it was typed. */
export type Typed = string | number | null | undefined;

/** A number, or text that may be one. Empty text becomes null. */
export type Decimal = string | number | null;

/**
 * Replaces a decimal comma, so that "37,5" becomes "37.5". Text that is not a number is returned
 * too, so that the validators reject it.
 */
export function readDecimal(typed: Typed): Decimal {
  if (typeof typed !== 'string') return typed ?? null;
  return latinDigits(typed).trim().replace(/[,٫]/, '.') || null;
}

/** Removes thousands separators: spaces in French, elsewhere commas ("1,000", but not "0,125"). */
export function withoutGrouping(typed: string, locale: string): string {
  const text = latinDigits(typed).trim();
  const separator = locale.startsWith('fr') ? '\\s' : ',';
  const grouped = new RegExp(`^[+-]?[1-9]\\d*(${separator}\\d{3})+(?!\\d)`);
  return text.replace(grouped, (digits) => digits.replace(/[,\s]/g, ''));
}

/**
 * Rounds a computed number to two decimals and returns it as text. Typed text is returned
 * unchanged.
 */
export function formatTwoDecimals(decimal: Decimal): Decimal {
  return typeof decimal === 'number' ? String(Number(decimal.toFixed(2))) : decimal;
}

const isNumeric = (decimal: Decimal) => decimal !== null && !Number.isNaN(Number(decimal));

const conversion =
  (convert: (number: number) => number) =>
  (typed: Typed): Decimal => {
    const decimal = readDecimal(typed);
    return isNumeric(decimal) ? convert(Number(decimal)) : decimal;
  };

export const kilogramsToPounds = conversion((kilograms) => kilograms * 2.20462);
export const poundsToKilograms = conversion((pounds) => pounds / 2.20462);
export const celsiusToFahrenheit = conversion((celsius) => (9 * celsius) / 5 + 32);
export const fahrenheitToCelsius = conversion((fahrenheit) => (5 * (fahrenheit - 32)) / 9);

const centimetersPerFoot = 30.48;

/** Rounds to the nearest inch. */
export function centimetersToFeetInches(centimeters: Typed) {
  const decimal = readDecimal(centimeters);
  if (!isNumeric(decimal)) return { ft: null, inches: null };
  const ft = Math.floor(Number(decimal) / centimetersPerFoot);
  const inches = Math.round((Number(decimal) - centimetersPerFoot * ft) / 2.54);
  return inches === 12 ? { ft: ft + 1, inches: 0 } : { ft, inches };
}

/** Rounds to the nearest centimetre. A missing part counts as 0. */
export function feetInchesToCentimeters(feet: Typed, inches: Typed): Decimal {
  const parts = [feet, inches].map(readDecimal);
  const given = parts.filter((part) => part !== null);
  if (given.length === 0) return null;
  const text = given.find((part) => !isNumeric(part));
  if (text !== undefined) return text;
  const [ft, inch] = parts.map(Number) as [number, number];
  return Math.round(centimetersPerFoot * (ft + inch / 12));
}

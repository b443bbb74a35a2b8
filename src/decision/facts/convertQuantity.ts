import Qty from 'js-quantities';
import type { RawQuantity } from '@/fhir';

const daysInMonth = 30.436875;

/**
 * The number of a quantity in another unit, without the errors of binary arithmetic: 38 °C are
 * 100.4 °F, not 100.39999999999992. Throws if the quantity cannot be converted to that unit.
 */
export function convertQuantity(quantity: RawQuantity | undefined, unit: string): number {
  const { value, unit: stored } = quantity ?? {};
  if (!stored || (!value && value !== 0)) throw new Error('Cannot convert fact without units');
  const source = preconvert({ value: Number(value), unit: stored });
  const converted = Qty.swiftConverter(spell(source.unit), spell(unit))(source.value);
  return Number(converted.toPrecision(12));
}

/** js-quantities supports neither months nor "C" and "F" as units of temperature. */
function preconvert({ value, unit }: { value: number; unit: string }) {
  if (/per ?month/i.test(unit)) return { value: value / daysInMonth, unit: '1/d' };
  if (/month/i.test(unit)) return { value: value * daysInMonth, unit: 'd' };
  if (/^[cf]$/i.test(unit)) return { value, unit: `temp${unit.toUpperCase()}` };
  return { value, unit };
}

function spell(unit: string): string {
  const spelled = unit.replace(/per/i, '1/');
  return /sec|min|hr|hour|day|wk|week|yr|year/i.test(spelled) ? spelled.toLowerCase() : spelled;
}

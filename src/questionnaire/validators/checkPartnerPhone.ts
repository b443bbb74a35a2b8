import { parsePhone } from '@/core/phone';
import { isValidTessikPhoneNumber } from '@/fhir';

/** The laboratory partner accepts only phone numbers with ten digits. */
export function checkPartnerPhone(text: string | null | undefined): boolean {
  if (!text) return true;
  const digits = parsePhone(text, 'VM')?.nationalNumber;
  return digits?.length === 10 && isValidTessikPhoneNumber(digits);
}

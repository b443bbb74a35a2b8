import type { Audience } from '@/state';

export function vaccineScreeningAudience(audience: Audience | undefined): string | undefined {
  return audience?.find((tag) => tag.startsWith('vaccine:screening'));
}

/** Returns the last part of the screening tag, such as "tier2" or "unknown". */
export function vaccineTierCode(audience: Audience | undefined): string | null {
  return vaccineScreeningAudience(audience)?.split(':').pop() ?? null;
}

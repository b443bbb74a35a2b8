import type { Audience } from '@/state';
import screening from '../pictures/screening.svg?no-inline';
import tier1 from '../pictures/tier1.svg?no-inline';
import tier2 from '../pictures/tier2.svg?no-inline';
import tierN from '../pictures/tierN.svg?no-inline';
import { vaccineTierCode } from '../vaccineScreeningAudience';

// The image is the first one whose key, such as "tier2", is part of the vaccine tier's code.
const pictures = Object.entries({ tierN, tier2, tier1 });

export function tierPicture(audience: Audience): string {
  const code = vaccineTierCode(audience);
  return pictures.find(([tier]) => code?.includes(tier))?.[1] ?? screening;
}

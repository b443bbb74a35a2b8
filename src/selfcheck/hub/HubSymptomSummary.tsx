import type { ComponentProps } from 'react';
import { useAppSelector } from '@/core/store';
import { SymptomSummaryCard } from '../history';
import { selectHasCombinedCheckIn, selectHasSymptomTracker } from './hubFeatures';

/** The last entry, where one of the hub's checks tracks symptoms. */
export function HubSymptomSummary(props: ComponentProps<typeof SymptomSummaryCard>) {
  const hasSymptomTracker = useAppSelector(selectHasSymptomTracker);
  const hasCombinedCheckIn = useAppSelector(selectHasCombinedCheckIn);
  return (hasSymptomTracker || hasCombinedCheckIn) && <SymptomSummaryCard {...props} />;
}

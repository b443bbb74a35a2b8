import type { ComponentProps } from 'react';
import { useAppSelector } from '@/core/store';
import { SymptomSummaryCard } from '../history';
import { selectHasCombinedCheckIn, selectHasSymptomTracker } from './hubFeatures';

/** The summary of the last check-in, if a feature with a symptom tracker is on. */
export function HubSymptomSummary(props: ComponentProps<typeof SymptomSummaryCard>) {
  const hasSymptomTracker = useAppSelector(selectHasSymptomTracker);
  const hasCombinedCheckIn = useAppSelector(selectHasCombinedCheckIn);
  return (hasSymptomTracker || hasCombinedCheckIn) && <SymptomSummaryCard {...props} />;
}

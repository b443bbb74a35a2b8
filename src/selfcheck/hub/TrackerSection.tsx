import { styled } from '@mui/material/styles';
import { useEffect, useRef } from 'react';
import { parseQuery } from '@/core/query';
import { useRouter } from '@/core/routing';
import { SymptomTrackerHomeCard } from '../status';

// By then the feeds that the device holds are drawn above it.
const delayInMs = 500;

// Not under the bar, which stays at the top.
const Section = styled('div')(({ theme }) => ({ scrollMarginTop: theme.spacing(7) }));

/** The symptom tracker. The daily reminder leads to it: "/selfcheck?jumpToTracker". */
export function TrackerSection() {
  const section = useRef<HTMLDivElement>(null);
  const isCalled = 'jumpToTracker' in parseQuery(useRouter().location.search);

  useEffect(() => {
    if (!isCalled) return;
    const timer = setTimeout(
      () => section.current?.scrollIntoView({ behavior: 'smooth' }),
      delayInMs,
    );
    return () => clearTimeout(timer);
  }, [isCalled]);

  return (
    <Section ref={section}>
      <SymptomTrackerHomeCard noPrimaryButtons fromSelfCheck />
    </Section>
  );
}

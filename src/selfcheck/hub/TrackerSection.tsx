import { styled } from '@mui/material/styles';
import { useEffect, useRef } from 'react';
import { parseQuery } from '@/core/query';
import { useRouter } from '@/core/routing';
import { SymptomTrackerHomeCard } from '../status';

const delayInMs = 500;

// Scrolling to the section leaves room for the sticky app bar.
const Section = styled('div')(({ theme }) => ({ scrollMarginTop: theme.spacing(7) }));

const userEvents = ['wheel', 'pointerdown', 'keydown'];

/**
 * Scrolls to the element, and again whenever late content changes the page's height, until the
 * person scrolls, clicks or presses a key. Returns a function that stops the scrolling.
 */
function keepAtTop(element: HTMLElement): () => void {
  // The observer also fires once when it starts to observe.
  const observer = new ResizeObserver(() => element.scrollIntoView({ behavior: 'smooth' }));
  const timer = setTimeout(() => observer.observe(element.closest('main') ?? element), delayInMs);
  function stop() {
    clearTimeout(timer);
    observer.disconnect();
    for (const type of userEvents) window.removeEventListener(type, stop);
  }
  for (const type of userEvents) window.addEventListener(type, stop, { passive: true });
  return stop;
}

/** The symptom tracker. The daily reminder leads to it: "/selfcheck?jumpToTracker". */
export function TrackerSection() {
  const section = useRef<HTMLDivElement>(null);
  const isCalled = 'jumpToTracker' in parseQuery(useRouter().location.search);

  useEffect(() => {
    if (isCalled && section.current) return keepAtTop(section.current);
    return undefined;
  }, [isCalled]);

  return (
    <Section ref={section}>
      <SymptomTrackerHomeCard noPrimaryButtons fromSelfCheck />
    </Section>
  );
}

/*
 * Checks that result screens offer a retry instead of loading forever, and that the retry brings
 * the advice once the backend works again. Each case opens a route with one faulty endpoint, waits
 * for the button, removes the fault and clicks.
 */
import { fireEvent, screen } from '@testing-library/react';
import { onTestFinished, test, vi } from 'vitest';
import { renderRoute } from '@/testing';

/**
 * One state serves all routes; each screen picks its advice from the same tags.
 */
const audience = [
  'assessment:911',
  'tracker:severe',
  'vaccine:screening:tier2',
  'vaccine:adverseEvents:severe',
];
/**
 * An hour is far beyond the 15 seconds that the test waits, so the answer can't arrive by itself.
 */
const hanging = { path: 'feed-items', delayMs: 3_600_000 };
const failing = { path: 'feed-items', status: 500 };

test.each([
  { path: '/recommendation?actionId=x', fault: hanging, advice: 'Call 9-1-1 now' },
  { path: '/tracker/complete?actionId=x', fault: hanging, advice: /^Talk to a health/ },
  { path: '/tracker/complete?actionId=x', fault: failing, advice: /^Talk to a health/ },
  { path: '/vaccines/screeningResult', fault: hanging, advice: /Priority 2 group/ },
  { path: '/vaccines/adverseEventsResult', fault: hanging, advice: 'Get medical advice now' },
  // On a first visit through a link, the app has not yet loaded whether the vaccine screens are on.
  {
    path: '/vaccines/adverseEventsResult',
    fault: { ...hanging, path: 'appConfig' },
    advice: 'Get medical advice now',
  },
])('$path offers a retry when $fault.path fails or hangs', async ({ path, fault, advice }) => {
  // The fake clock also runs along with real time, so that code waiting on timers goes on between
  // the manual jumps.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const { backend } = await renderRoute(path, {
    state: { audience },
    prepare: ({ faults }) => faults([fault]),
  });
  const findRetry = () => {
    // Each attempt skips a second, so the app's time limits pass quickly. `getByRole` throws until
    // the button is there, which makes `waitFor` try again.
    vi.advanceTimersByTime(1_000);
    return screen.getByRole('button', { name: 'Try again' });
  };
  const retry = await vi.waitFor(findRetry, { timeout: 15_000 });
  screen.getByText(/^(Your \w+|The result) can’t be loaded right now/);
  // Has to come before the click, or the retry would meet the same fault.
  backend.faults([]);
  fireEvent.click(retry);
  await screen.findByRole('heading', { name: advice });
});

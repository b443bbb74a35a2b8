/*
 * Checks how BsStyleButton limits quick clicks, with fake timers that set the exact gap between
 * taps.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { BsStyleButton } from './BsStyleButton';

test('BsStyleButton calls onClick once for several quick taps, even if onClick changes in between', () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const saved: string[] = [];
  const button = (note: string) => (
    <BsStyleButton onClick={() => saved.push(note)}>Save</BsStyleButton>
  );
  const { rerender } = renderInKit(button('first'));
  // Moves the clock before it clicks, so the argument is the gap since the previous tap.
  const tapAfter = (milliseconds: number) => {
    vi.advanceTimersByTime(milliseconds);
    fireEvent.click(screen.getByRole('button'));
  };

  tapAfter(0);
  rerender(button('second'));
  tapAfter(150);
  // The third tap is ignored too: it comes 300 ms after the first, but 150 ms after the second.
  tapAfter(150);
  expect(saved).toEqual(['first']);

  // A gap of 200 ms is long enough for a new call, which must reach the handler of the latest
  // render.
  tapAfter(200);
  expect(saved).toEqual(['first', 'second']);
});

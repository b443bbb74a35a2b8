/*
 * Tests the carousel through its dialog, with three slides and a fake clock. Each test opens it
 * with its own options, moves the clock by hand and checks the visible buttons or the calls that
 * the spies recorded. The clock must be faked before rendering, because mounting starts the timers
 * for the lock and autoplay.
 */
import { act, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { press } from '@/testing/press';
import { renderInKit } from '@/testing/renderInKit';
import { AutoRotatingCarousel } from './AutoRotatingCarousel';
import { CarouselSlide } from './CarouselSlide';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * `act` applies the resulting state updates before the test goes on.
 */
const wait = (milliseconds: number) => act(() => vi.advanceTimersByTime(milliseconds));

/**
 * `mobile` leaves out the arrows, whose default names are the same as those of the footer buttons.
 * `options` come last and can replace any default.
 */
function openCarousel(options: Partial<Parameters<typeof AutoRotatingCarousel>[0]>) {
  const onStart = vi.fn();
  const onChange = vi.fn();
  renderInKit(
    <AutoRotatingCarousel
      open
      mobile
      label="Get started"
      onStart={onStart}
      onChange={onChange}
      {...options}
    >
      <CarouselSlide title="Assess your risk" />
      <CarouselSlide title="Know what to do" />
      <CarouselSlide title="Stay informed" />
    </AutoRotatingCarousel>,
  );
  return { onStart, onChange };
}

test('carousel: quick clicks on Next advance one slide and do not trigger the start button', () => {
  const { onStart, onChange } = openCarousel({ noLooping: true });
  press('Next');
  expect(onChange).not.toHaveBeenCalled();

  // The lock is over now, so the second of the two clicks has to be ignored by the button itself.
  // The same holds for "Get started" right after the third "Next".
  wait(500);
  press('Next');
  press('Next');
  wait(300);
  press('Next');
  press('Get started');
  expect(onChange.mock.calls).toEqual([[1], [2]]);
  expect(onStart).not.toHaveBeenCalled();

  wait(300);
  press('Get started');
  expect(onStart).toHaveBeenCalledTimes(1);
});

test('carousel: the buttons and the footer match the current slide and its overrides', () => {
  openCarousel({
    noLooping: true,
    showSkipButton: true,
    showBackButton: true,
    overridesByIndex: { 2: { showBackButton: false, MobileFooterSpacer: <a href="/">Later</a> } },
  });
  // The dots have a label but no text, so the filter removes them.
  const buttons = () =>
    screen
      .getAllByRole('button')
      .map(({ textContent }) => textContent)
      .filter(Boolean);
  wait(500);
  expect(buttons()).toEqual(['Skip', 'Next']);
  press('Next');
  expect(buttons()).toEqual(['Back', 'Next']);
  press('Slide 3 of 3');
  expect(buttons()).toEqual(['Get started']);
  expect(screen.getByText('Later')).toBeTruthy();
});

test('carousel: autoplay continues with the first slide after the last one', () => {
  const { onChange } = openCarousel({ interval: 1000 });
  // Each step needs its own `wait`. The index is updated only when `act` ends, so a single wait of
  // 3000 ms would report slide 1 three times.
  for (let slide = 0; slide < 3; slide += 1) wait(1000);
  expect(onChange.mock.calls).toEqual([[1], [2], [0]]);
});

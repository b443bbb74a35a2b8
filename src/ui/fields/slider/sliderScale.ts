export type SliderScale = { min: number; max: number; step: number };

const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

/** Where the thumb rests without a value: half of `max`, not the midpoint. */
export function restingValue({ min, max }: SliderScale): number {
  return clamp(Math.floor(max / 2), min, max);
}

/** Rounds away from zero, to a multiple of the step. */
export function snapToStep(value: number, step: number): number {
  if (Number.isNaN(value)) return step;
  return (value >= 0 ? Math.ceil(value / step) : Math.floor(value / step)) * step;
}

/** The position of a value, in per cent of the track. */
export function offsetOf(value: number, { min, max, step }: SliderScale): number {
  return max === min ? 0 : clamp((100 * snapToStep(value - min, step)) / (max - min), 0, 100);
}

/** Returns 0 when `number` is 0. */
export function largestDivisorUpTo(number: number, limit: number): number {
  for (let divisor = Math.min(number, limit); divisor >= 1; divisor -= 1) {
    if (number % divisor === 0) return divisor;
  }
  return 0;
}

/** The whole values under the tick marks. */
export function tickValues({ min, max }: SliderScale, numberOfTicks?: number): number[] {
  const range = max - min;
  const count = numberOfTicks
    ? Math.min(numberOfTicks, range + 1)
    : largestDivisorUpTo(range, 10) + 1;
  return Array.from({ length: count }, (_, index) =>
    Math.round(min + (index * range) / Math.max(count - 1, 1)),
  );
}

export const thumbSize = 25;

/**
 * Returns the distance from the start of the track to the centre of the thumb, as a CSS length. The
 * whole thumb stays within the track.
 */
export const thumbCentre = (offset: number) =>
  `calc(${offset}% + ${thumbSize * (0.5 - offset / 100)}px)`;

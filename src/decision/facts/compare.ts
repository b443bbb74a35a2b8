type Comparison = (a: unknown, b: unknown) => boolean;

/** As in JavaScript, two strings are compared alphabetically and all other values as numbers. */
export const compare = {
  lt: (a: number, b: number) => a < b,
  gt: (a: number, b: number) => a > b,
  lte: (a: number, b: number) => a <= b,
  gte: (a: number, b: number) => a >= b,
} as Record<'lt' | 'gt' | 'lte' | 'gte', Comparison>;

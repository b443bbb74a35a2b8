type Comparison = (a: unknown, b: unknown) => boolean;

/** Two texts go by their characters, everything else by its number. */
export const compare = {
  lt: (a: number, b: number) => a < b,
  gt: (a: number, b: number) => a > b,
  lte: (a: number, b: number) => a <= b,
  gte: (a: number, b: number) => a >= b,
} as Record<'lt' | 'gt' | 'lte' | 'gte', Comparison>;

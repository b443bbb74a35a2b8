type Range = { min: number; max: number };

/** The numbers that a scale offers, by input type. */
export const scaleRanges = {
  painScale: { min: 0, max: 10 },
  rating: { min: 1, max: 5 },
  /** For a question that sets no limits of its own. */
  numericSlider: { min: 0, max: 100 },
} as const satisfies Record<string, Range>;

/** The scores of the three faces of the simplified faces pain scale. */
export const faceScores = { mild: 3, moderate: 7, severe: 10 } as const;

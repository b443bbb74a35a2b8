/**
 * Media query for high-contrast modes in which the system sets the colours. They remove backgrounds
 * and shadows, and make transparent outlines and borders visible.
 */
export const inForcedColours = '@media (forced-colors: active)';

/** Styles of a chosen item that is otherwise recognised by its background. */
export const chosenInForcedColours = {
  [inForcedColours]: {
    forcedColorAdjust: 'none',
    borderColor: 'CanvasText',
    backgroundColor: 'Highlight',
    color: 'HighlightText',
  },
};

/** Styles of a mark, such as a dot, that consists of nothing but its background. */
export const markInForcedColours = { [inForcedColours]: { backgroundColor: 'CanvasText' } };

/** Keeps the background for which a partly transparent picture, such as a logo, was made. */
export const groundInForcedColours = (colour: string) => ({
  [inForcedColours]: {
    forcedColorAdjust: 'none',
    backgroundColor: colour,
    boxShadow: `0 0 0 4px ${colour}`,
  },
});

/** Outlines a box where high-contrast modes remove its background or shadow. */
export const edgeInForcedColours = { outline: '1px solid transparent', outlineOffset: -1 };

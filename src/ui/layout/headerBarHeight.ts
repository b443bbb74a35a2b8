/**
 * Least height in px of the bar at the top of a screen. It has room for a round button with the
 * margin for its focus ring.
 */
export const headerBarHeight = 54;

/** CSS variable with the height of the open screen's `HeaderBar`. It grows with large text. */
export const headerHeight = '--header-height';

/** CSS length of what a `HeaderBar` covers at the top of a screen. */
export const belowHeader = `var(${headerHeight}, ${headerBarHeight}px)`;

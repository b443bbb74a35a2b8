/**
 * Height in px of the bar at the top of a screen. It has room for a round button with the margin for
 * its focus ring.
 */
export const headerBarHeight = 54;

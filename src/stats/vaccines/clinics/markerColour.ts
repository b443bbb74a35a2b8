/**
 * Fill colour of the clinic pin, inserted unchanged into SVG markup.
 */
export const markerColour = '#2a81cb';

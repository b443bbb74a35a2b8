/**
 * Media query for phones on which text is larger than normal, so that a single word can be too long
 * for its place. At the normal size, the narrowest phone is 20em wide.
 */
export const largeTextOnPhone = '@media (max-width: 19.9em)';

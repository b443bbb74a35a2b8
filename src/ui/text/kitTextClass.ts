/** On every typography piece, so that a frame can recolour the texts inside it. */
export const kitTextClass = 'kit-text';

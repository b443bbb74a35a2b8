/** Class name of all typography components, with which a parent can recolour the texts inside. */
export const kitTextClass = 'kit-text';

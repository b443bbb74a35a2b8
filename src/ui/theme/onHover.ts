/** On a touch screen a hover look would stay after the tap. */
export const onHover = '@media (hover: hover)';

/** Media query for hover styles, which on a touch screen would remain after a tap. */
export const onHover = '@media (hover: hover)';

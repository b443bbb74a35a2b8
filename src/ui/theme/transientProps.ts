/** An option of `styled`: props that begin with "$" are used by the style and not passed on. */
export const transientProps = { shouldForwardProp: (name: string) => !name.startsWith('$') };

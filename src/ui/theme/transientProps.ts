/** For `styled` around components: what begins with "$" is for the style alone. */
export const transientProps = { shouldForwardProp: (name: string) => !name.startsWith('$') };

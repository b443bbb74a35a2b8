/** For `styled`: what begins with "$" is for the style alone and never reaches the page. */
export const transientProps = { shouldForwardProp: (name: string) => !name.startsWith('$') };

/** A phone or a tablet: the finger is what it is mainly used with. */
export const isHandheld = () => matchMedia('(pointer: coarse)').matches;

/** Whether the main pointing device is a finger, as on phones and tablets. */
export const isHandheld = () => matchMedia('(pointer: coarse)').matches;

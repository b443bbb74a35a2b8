/** Easing and duration, in ms, of the style transitions of buttons and clickable cards. */
export const transition = { easing: 'cubic-bezier(0.4, 0, 0.2, 1)', duration: 200 };

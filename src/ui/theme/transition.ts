/** How buttons change their looks; the duration is in milliseconds. */
export const transition = { easing: 'cubic-bezier(0.4, 0, 0.2, 1)', duration: 200 };

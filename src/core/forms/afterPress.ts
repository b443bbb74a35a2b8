let isPressed = false;
let missedClick: ReturnType<typeof setTimeout> | undefined;
const held = new Set<() => void>();

/**
 * Does at once what may move the page, unless a finger or a mouse button is down. Then it waits for
 * the click: when an error vanishes above a button, the press would otherwise miss the button.
 */
export function afterPress(work: () => void): void {
  if (isPressed) held.add(work);
  else work();
}

function end(): void {
  isPressed = false;
  // Whoever handles the click comes first.
  setTimeout(() => {
    for (const work of held) {
      held.delete(work);
      work();
    }
  });
}

const listen = (type: string, listener: () => void) =>
  window.addEventListener(type, listener, { capture: true });

listen('pointerdown', () => {
  clearTimeout(missedClick);
  isPressed = true;
});
listen('click', end);
listen('pointercancel', end);
// Browsers tell of a press on a scroll bar, but not of its end.
listen('keydown', end);
// On a touch screen the click comes a little later, and after a long press none does.
listen('pointerup', () => {
  missedClick = setTimeout(end, 300);
});

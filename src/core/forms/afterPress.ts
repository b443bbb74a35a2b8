let isPressed = false;
let missedClick: ReturnType<typeof setTimeout> | undefined;
let mountedForms = 0;
const deferred = new Set<() => void>();

/**
 * Runs a callback that may shift the layout. While a mouse button or finger is down, the callback
 * waits until after the click. Otherwise an error message that disappears above a button could move
 * the button away, and the click would miss it.
 */
export function afterPress(callback: () => void): void {
  if (isPressed) deferred.add(callback);
  else callback();
}

function endPress(): void {
  isPressed = false;
  // Waits until the event handlers of the click have run.
  setTimeout(() => {
    // On a busy device, the next press may have begun. The callbacks then run when it ends.
    if (isPressed) return;
    for (const callback of deferred) {
      deferred.delete(callback);
      callback();
    }
  });
}

const listeners = Object.entries({
  pointerdown: () => {
    clearTimeout(missedClick);
    isPressed = true;
  },
  // On a touch screen, the click fires a little after pointerup, or never after a long press.
  pointerup: () => {
    missedClick = setTimeout(endPress, 300);
  },
  click: endPress,
  pointercancel: endPress,
  // A press on a scroll bar fires pointerdown but no pointerup, so the next key press ends it.
  keydown: endPress,
});

/**
 * Adds the window listeners for `afterPress`. Each form runs this as an effect, and the listeners
 * stay until the last form has unmounted.
 */
export function trackPresses(): () => void {
  mountedForms += 1;
  // The DOM ignores a listener that is already added.
  for (const [type, listener] of listeners) window.addEventListener(type, listener, true);
  return () => {
    mountedForms -= 1;
    if (mountedForms > 0) return;
    for (const [type, listener] of listeners) window.removeEventListener(type, listener, true);
    if (isPressed) endPress();
  };
}

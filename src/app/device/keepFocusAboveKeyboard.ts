const marginInHeights = 2.5;

/** Scrolls down when the keyboard that comes up would cover the field with the focus. */
export function keepFocusAboveKeyboard(): void {
  const field = document.activeElement;
  if (!field || field === document.body) return;
  const { bottom, height } = field.getBoundingClientRect();
  const hidden = bottom + marginInHeights * height - window.outerHeight;
  if (hidden > 0) window.scrollBy({ top: hidden, behavior: 'smooth' });
}

const tooltip = '[role="tooltip"]';

/** Whatever lies above a screen until it is closed: a dialog, a menu, an open list, a help text. */
const layers = [
  '[data-cover]',
  '.MuiModal-root',
  '[role="dialog"]',
  // While nothing matches the typed text, the open list is not announced as expanded.
  '.MuiAutocomplete-root.Mui-expanded',
  '[role="combobox"][aria-expanded="true"]',
  tooltip,
].join();

/** The layer on top is the last one in the document, since each opens inside or after the former. */
export const findTopLayer = () => [...document.querySelectorAll(layers)].at(-1);

/**
 * Sends the Escape key to the layer on top, so that a dialog that ignores this key, for instance
 * while it saves, stays open. Returns false if there is no layer.
 */
export function closeTopLayer(): boolean {
  const layer = findTopLayer();
  if (!layer) return false;
  const { activeElement } = document;
  const focused = layer.contains(activeElement) ? activeElement : layer;
  // An open tooltip listens to the document. React would pass the key on from the tooltip to the
  // dialog around its button, which would close too.
  const target = layer.matches(tooltip) ? document : focused;
  target?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
  return true;
}

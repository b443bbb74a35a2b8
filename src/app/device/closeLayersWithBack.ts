import { closeTopLayer, findTopLayer } from './topLayer';

/**
 * Makes the Back button of a phone's browser close the layer on top. Without a `CloseWatcher` the
 * button leaves the screen, and with it the answers to a questionnaire.
 */
export function closeLayersWithBack(): void {
  let watcher: CloseWatcher | undefined;

  // There is never a second watcher, because the browser may close several at once.
  const update = () => {
    if (!findTopLayer()) {
      watcher?.destroy();
      watcher = undefined;
    } else if (!watcher) {
      watcher = new CloseWatcher();
      watcher.onclose = () => {
        watcher = undefined;
        closeTopLayer();
        update();
      };
    }
  };
  update();
  new MutationObserver(update).observe(document.body, {
    subtree: true,
    childList: true,
    attributeFilter: ['aria-expanded'],
  });

  // The browser also closes the watcher at the Escape key, which the layer has handled by then.
  const keepFromWatcher = (event: KeyboardEvent) => {
    if (watcher && event.key === 'Escape') event.preventDefault();
  };
  window.addEventListener('keydown', keepFromWatcher, { capture: true });
}

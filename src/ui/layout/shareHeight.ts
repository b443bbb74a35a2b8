/** Keeps a CSS variable of the page at the height of an element. Returns the cleanup function. */
export function shareHeight(element: HTMLElement, variable: string): () => void {
  const { style } = document.documentElement;
  const observer = new ResizeObserver(() =>
    style.setProperty(variable, `${element.offsetHeight}px`),
  );
  observer.observe(element);
  return () => {
    observer.disconnect();
    style.removeProperty(variable);
  };
}

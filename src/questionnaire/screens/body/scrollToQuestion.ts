/** Below the bars at the top of the window. */
const topSpace = 70;

/** Brings the text of a question into view and the focus to its input, once its page is drawn. */
export function scrollToQuestion(linkId: string): void {
  setTimeout(() => {
    const text = document.getElementById(`${linkId}-text`);
    if (text) {
      const top = text.getBoundingClientRect().top + window.scrollY - topSpace;
      window.scrollTo({ top, behavior: 'smooth' });
    }
    document.getElementById(`${linkId}-input`)?.focus({ preventScroll: true });
  }, 0);
}

/** For the bars at the top of the window. */
const spaceAbove = 70;

/** Brings a question into view, with the focus on its input, once its page is drawn. */
export function scrollToQuestion(linkId: string): void {
  setTimeout(() => {
    const text = document.getElementById(`${linkId}-text`);
    if (text) {
      const top = text.getBoundingClientRect().top + window.scrollY - spaceAbove;
      window.scrollTo({ top, behavior: 'smooth' });
    }
    // The frame around the input: a field itself would bring up the keyboard of a phone.
    document.getElementById(`${linkId}-noFocus`)?.focus({ preventScroll: true });
  }, 0);
}

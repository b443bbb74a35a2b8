/** Brings a question into view, with the focus on its input, once its page is drawn. */
export function scrollToQuestion(linkId: string): void {
  setTimeout(() => {
    // Screens have bars at both edges, and some of them scroll inside the window.
    document
      .getElementById(`${linkId}-text`)
      ?.scrollIntoView({ behavior: 'smooth', block: 'center' });
    // The frame around the input: a field itself would bring up the keyboard of a phone.
    document.getElementById(`${linkId}-noFocus`)?.focus({ preventScroll: true });
  }, 0);
}

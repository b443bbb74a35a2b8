/** Milliseconds to wait for the question: the end of a long page is rendered later. */
const patience = 5_000;

/** Scrolls to a question and focuses the element around its input, as soon as it is rendered. */
export function scrollToQuestion(linkId: string): void {
  const deadline = Date.now() + patience;
  const page = document;
  const scroll = () => {
    const text = page.getElementById(`${linkId}-text`);
    if (!text && Date.now() < deadline) return void setTimeout(scroll, 50);
    // Centred, because bars cover the top and the bottom of some screens.
    text?.scrollIntoView({ behavior: 'smooth', block: 'center' });
    // Focusing the input itself would open the keyboard of a phone.
    page.getElementById(`${linkId}-noFocus`)?.focus({ preventScroll: true });
  };
  setTimeout(scroll, 0);
}

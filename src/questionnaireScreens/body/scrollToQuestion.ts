/** The end of a long page is drawn a little later than its beginning. */
const patience = 5_000;

/** Brings a question into view, with the focus on its input, once it is drawn. */
export function scrollToQuestion(linkId: string): void {
  const deadline = Date.now() + patience;
  const page = document;
  const scroll = () => {
    const text = page.getElementById(`${linkId}-text`);
    if (!text && Date.now() < deadline) return void setTimeout(scroll, 50);
    // Screens have bars at both edges, and some of them scroll inside the window.
    text?.scrollIntoView({ behavior: 'smooth', block: 'center' });
    // The frame around the input: a field itself would bring up the keyboard of a phone.
    page.getElementById(`${linkId}-noFocus`)?.focus({ preventScroll: true });
  };
  setTimeout(scroll, 0);
}

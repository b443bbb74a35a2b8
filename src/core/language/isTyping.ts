const textFields = [
  'textarea',
  '[contenteditable="true"]',
  'input:not([type="radio"], [type="checkbox"], [type="range"])',
].join();

/** Whether the focus is in a text field, or in a dialog that has one. */
export function isTyping(): boolean {
  const focused = document.activeElement;
  const dialog = focused?.closest('[role="dialog"]');
  return Boolean(focused?.matches(textFields) || dialog?.querySelector(textFields));
}

import { inHighWindow } from '../topNav/highWindow';

/** The most that `SubmitFooter` covers at the lower edge of the window. */
export const submitFooterHeight = '9.375rem';

/**
 * Style of the element that scrolls. Makes the browser scroll a focused field, or the caret in a
 * long text, above `SubmitFooter`.
 */
export const aboveSubmitFooter = {
  // In low windows, this shows the whole field around the caret.
  scrollPaddingBottom: '1rem',
  [inHighWindow]: { scrollPaddingBottom: submitFooterHeight },
};

/*
 * Tests the single page view through its visible behaviour, then the PDF viewer and the check of
 * document addresses on their own. Most tests open the same small questionnaire with
 * `openSinglePage` and vary its props. The longest one walks from the summary back to the
 * questions and forward again to a successful submit.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { selectLocale } from '@/core/language';
import { runtimeConfig } from '@/core/settings';
import type { RawQuestionnaire } from '@/fhir';
import { press } from '@/testing/press';
import { renderInKit } from '@/testing/renderInKit';
import { openSinglePage } from '@/testing/renderQuestionnaire';
import { PdfViewer } from './PdfViewer';
import { isAllowedDocument } from './viewerPage/isAllowedDocument';

/**
 * One page with one required question: opened without `answers`, it has exactly one error.
 */
const visit: RawQuestionnaire = {
  item: [
    {
      linkId: 'page',
      type: 'group',
      item: [{ linkId: 'fever', type: 'boolean', text: 'Do you have a fever?', required: true }],
    },
  ],
};
/**
 * Completes `visit`. The answer `false` counts as an answer to the required question.
 */
const answers = [
  { linkId: 'page', item: [{ linkId: 'fever', answer: [{ valueBoolean: false }] }] },
];

// The Arabic case separates two things: the app's locale is `en`, while the container still gets
// the questionnaire's own language and the direction `rtl`.
test.each([
  { language: 'fr-CA', locale: 'fr', direction: 'ltr' },
  { language: 'en-CA', locale: 'en', direction: 'ltr' },
  { language: 'ar', locale: 'en', direction: 'rtl' },
])('a questionnaire in $language sets the locale to $locale', ({ language, locale, direction }) => {
  const { store } = openSinglePage({ ...visit, language });
  expect(selectLocale(store.getState())).toBe(locale);
  const { lang, dir } = screen.getByTestId('single-page-questionnaire');
  expect([lang, dir]).toEqual([language, direction]);
});

test('SinglePageQuestionnaire with requireReview submits only after the confirmation is checked', () => {
  const handleSubmit = vi.fn();
  openSinglePage(visit, { answers, requireReview: true, handleSubmit });
  press('Submit');
  expect(handleSubmit).not.toHaveBeenCalled();
  // The question is already answered, so this message can come only from the review checkbox.
  expect(screen.getByText('This field is required')).toBeTruthy();
  fireEvent.click(screen.getByRole('checkbox', { name: 'I have reviewed my information' }));
  press('Submit');
  expect(handleSubmit).toHaveBeenCalledOnce();
});

test('a question that appears after a refused submit shows its error from the next submit on', () => {
  // Shows `since` only while `fever` is answered with yes.
  const enableWhen = [{ question: 'fever', answerBoolean: true }];
  const [page] = visit.item ?? [];
  const since = {
    linkId: 'since',
    type: 'string',
    text: 'Since when?',
    required: true,
    enableWhen,
  };
  openSinglePage({ item: [{ ...page, linkId: 'page', item: [...(page?.item ?? []), since] }] });
  const errors = () => screen.queryAllByText('This field is required').length;
  press('Submit');
  // Just `fever` counts here; `since` is required too, but not enabled yet.
  expect(errors()).toBe(1);
  fireEvent.click(screen.getByRole('radio', { name: 'Yes' }));
  expect(screen.getByText('Since when?')).toBeTruthy();
  // Answering removed the error of `fever`. `since` is empty and now visible, but it was not among
  // the questions checked at the refused submit.
  expect(errors()).toBe(0);
  press('Submit');
  // The second submit checks the questions enabled now, which include `since`.
  expect(errors()).toBe(1);
});

test('the Submit button of the PDF summary returns to the questions if an answer is missing', () => {
  runtimeConfig.settings.API_ENDPOINT = 'https://api.test';
  // A blank page keeps the iframe from loading a real viewer, while its `src` can still be
  // compared.
  runtimeConfig.settings.PDF_VIEWER_PATH = 'about:blank';
  const handleAutoSave = vi.fn();
  const handleSubmit = vi.fn();
  const pdfSummaryLink = 'https://api.test/a.pdf?x=1&y=2';
  // Starts on the summary with the required question unanswered, a state that Continue would not
  // have allowed.
  const { store, change } = openSinglePage(visit, {
    renderSummary: true,
    currentPage: 1,
    pdfSummaryLink,
    handleAutoSave,
    handleSubmit,
  });
  const { history } = store as unknown as { history: { location: { search: string } } };
  press('Submit');
  // "Submit" opens the dialog and "Submit Now" confirms it, so the refusal happens after the
  // confirmation.
  press('Submit Now');
  expect(handleSubmit).not.toHaveBeenCalled();
  expect(history.location.search).toBe('?page=0');

  // The page comes from a prop in this test, so each change of the URL has to be followed by hand.
  change({ currentPage: 0 });
  fireEvent.click(screen.getByRole('radio', { name: 'No' }));
  press('Continue');
  // The save is requested by Continue, before the summary opens, and not by the refused submit
  // above.
  expect(handleAutoSave).toHaveBeenCalledOnce();
  expect(history.location.search).toBe('?page=1');

  change({ currentPage: 1 });
  // The `&` inside the link must arrive as `%26`. Unencoded, `y=2` would become a parameter of the
  // viewer page instead of the file.
  expect(screen.getByTitle('PDF Viewer').getAttribute('src')).toBe(
    'about:blank?allowedorigin=https%3A%2F%2Fapi.test&file=https%3A%2F%2Fapi.test%2Fa.pdf%3Fx%3D1%26y%3D2',
  );
  press('Submit');
  press('Submit Now');
  expect(handleSubmit).toHaveBeenCalledOnce();
});

// Three ways to end without a preview: a valid address of another type, which keeps its link, an
// address with a rejected scheme, and no address at all.
test.each([
  { url: 'https://files.test/a.png', contentType: 'image/png', link: 'https://files.test/a.png' },
  { url: 'javascript:alert(1)', contentType: 'application/pdf', link: undefined },
  { url: undefined, contentType: 'application/pdf', link: undefined },
])('PdfViewer cannot preview $url and offers the download link $link', ({ link, ...document }) => {
  renderInKit(<PdfViewer {...document} />);
  expect(screen.getByText(/not available for preview/)).toBeTruthy();
  expect(screen.queryByRole('link')?.getAttribute('href')).toBe(link);
});

// The second argument has the path `/v1`, yet `/a.pdf` on that host is accepted, so the path does
// not have to match. A longer host that merely begins with the same text, plain HTTP, a blob of
// another origin and a relative path are refused.
test.each([
  ['https://api.test/a.pdf', true],
  [`blob:${window.location.origin}/1`, true],
  ['https://api.test.elsewhere.example/a.pdf', false],
  ['http://api.test/a.pdf', false],
  ['blob:https://elsewhere.example/1', false],
  ['javascript:alert(1)', false],
  ['/a.pdf', false],
])('isAllowedDocument(%s) returns %s', (file, isAllowed) => {
  expect(isAllowedDocument(file, 'https://api.test/v1')).toBe(isAllowed);
});

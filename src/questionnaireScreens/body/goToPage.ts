import { pageUrl } from './pageUrl';
import { scrollToQuestion } from './scrollToQuestion';

/** `navigate` changes the address; with a link id the page opens at that question. */
export function goToPage(navigate: (url: string) => void, page: number, linkId?: string): void {
  navigate(pageUrl(page));
  if (linkId) scrollToQuestion(linkId);
  else window.scrollTo({ top: 0 });
}

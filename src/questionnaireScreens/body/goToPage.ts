import { pageUrl } from './pageUrl';
import { scrollToQuestion } from './scrollToQuestion';

/** Opens a page of the questionnaire at its top, or at the question `linkId`. */
export function goToPage(navigate: (url: string) => void, page: number, linkId?: string): void {
  navigate(pageUrl(page));
  if (linkId) scrollToQuestion(linkId);
  else window.scrollTo({ top: 0 });
}

import type { FeedItem } from '@/feed';
import { removeMarkdown } from '@/ui';

/** These sentences ask the reader to click a link, which plain text does not have. */
const linkSentences = {
  en: /For more information on where you can call for help, click here\./gi,
  fr: /Pour plus de renseignements sur où vous pouvez demander de l['’]aide, cliquez ici\./gi,
};

/** Converts a recommendation to plain text for sharing. */
export function shareText({ title, content, locale }: FeedItem): string {
  const sentence = linkSentences[locale === 'fr' ? 'fr' : 'en'];
  return removeMarkdown(`${title}\n\n${content}`).replace(sentence, '').trim();
}

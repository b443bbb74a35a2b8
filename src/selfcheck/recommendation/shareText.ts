import type { FeedItem } from '@/feed';
import { removeMarkdown } from '@/ui';

/** They lead to a link, which a plain text loses. */
const linkSentences = {
  en: /For more information on where you can call for help, click here\./gi,
  fr: /Pour plus de renseignements sur où vous pouvez demander de l['’]aide, cliquez ici\./gi,
};

/** A recommendation as people send it to each other. */
export function shareText({ title, content, locale }: FeedItem): string {
  const sentence = linkSentences[locale === 'fr' ? 'fr' : 'en'];
  return removeMarkdown(`${title}\n\n${content}`).replace(sentence, '').trim();
}

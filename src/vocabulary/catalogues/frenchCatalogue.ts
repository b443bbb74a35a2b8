/*
 * Merges the French region texts with the JSON files, whose text wins where both have an id.
 */
import { regionTexts } from './regionTexts';
import type { MessageCatalogue } from './translationMessages';

const files = import.meta.glob<MessageCatalogue>('./fr/*.json', { eager: true, import: 'default' });

export const frenchCatalogue: MessageCatalogue = Object.assign(
  Object.fromEntries(regionTexts().map(({ id, fr }) => [id, fr])),
  ...Object.values(files),
);

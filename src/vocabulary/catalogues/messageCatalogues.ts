import { join } from 'node:path';
import type { Plugin } from 'vite';
import { pseudoText } from './pseudoText.ts';
import { readSourceMessages } from './readSourceMessages.ts';

/** Vite plugin that fills the pseudo-locale's catalogue from the English texts in the code. */
export function messageCatalogues(): Plugin {
  let sources = '';
  return {
    name: 'message-catalogues',
    configResolved({ root }) {
      sources = join(root, 'src');
    },
    load(id) {
      if (!id.endsWith('/vocabulary/catalogues/pseudoCatalogue.ts')) return undefined;
      const texts = readSourceMessages(sources).map(({ id, text }) => [id, pseudoText(text)]);
      return `export const pseudoCatalogue = ${JSON.stringify(Object.fromEntries(texts))};`;
    },
  };
}

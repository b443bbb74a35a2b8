import type { MessageCatalogue } from './translationMessages';

/** Empty in the sources: the build fills it, see `messageCatalogues`. */
export const pseudoCatalogue: MessageCatalogue = {};

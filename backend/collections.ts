import type { Brand } from './appConstants';
import { feedItems } from './data/feedItems';

/** The data as at the start: one collection for each kind of data served. */
export function startingCollections(brand: Brand) {
  return structuredClone({
    /** Settings that the settings script gives in place of its own. */
    settings: {} as Record<string, unknown>,
    feedItems: feedItems(brand),
  });
}

export type Collections = ReturnType<typeof startingCollections>;

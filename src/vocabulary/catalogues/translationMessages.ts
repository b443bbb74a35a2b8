/** ICU texts by message id. */
export type MessageCatalogue = Readonly<Record<string, string>>;

/**
 * Loads the texts of a locale when they are first needed. English texts are in the code, and are
 * shown where a catalogue has none.
 */
export const translationMessages: Readonly<Record<string, () => Promise<MessageCatalogue>>> = {
  en: async () => ({}),
  fr: async () => (await import('./frenchCatalogue')).frenchCatalogue,
  ewo: async () => (await import('./pseudoCatalogue')).pseudoCatalogue,
};

/** ICU texts by message id. */
export type MessageCatalogue = Readonly<Record<string, string>>;

/**
 * Loads a locale's texts when they are first needed. English stands in the code, and shows
 * wherever a catalogue has no text.
 */
export const translationMessages: Readonly<Record<string, () => Promise<MessageCatalogue>>> = {
  en: async () => ({}),
  fr: async () => (await import('./frenchCatalogue')).frenchCatalogue,
  ewo: async () => (await import('./pseudoCatalogue')).pseudoCatalogue,
};

export type LanguageState = {
  /** The chosen code, whether or not it is a valid locale or has a catalogue. */
  locale: string;
  /** False as long as `locale` is only the browser's language. */
  isLanguageSet: boolean;
};

declare module '../store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: declaration merging needs an interface
  interface RootSlices {
    language: LanguageState;
  }
}

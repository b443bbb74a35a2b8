export type LanguageState = {
  /** The chosen code, whether or not it is a valid locale or has a catalogue. */
  locale: string;
  /** A locale was chosen, not only taken from the browser. */
  isLanguageSet: boolean;
};

declare module '../store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: only an interface takes rows from other files
  interface RootSlices {
    language: LanguageState;
  }
}

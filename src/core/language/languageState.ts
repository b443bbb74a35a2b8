export type LanguageState = {
  /** The app's language code. It may be an invalid locale or lack a message catalogue. */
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

export type LanguageState = {
  /** The app's language code. It may be an invalid locale or lack a message catalogue. */
  locale: string;
  /** False as long as `locale` is only the browser's language. */
  isLanguageSet: boolean;
  /**
   * Whether the user has chosen the language since the last sign-in. The language of the account
   * then no longer counts.
   */
  isChosen?: boolean;
  /** Added by redux-persist, which stores the slice. */
  _persist?: { version: number; rehydrated: boolean };
};

declare module '../store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: declaration merging needs an interface
  interface RootSlices {
    language: LanguageState;
  }
}

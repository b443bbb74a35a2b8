/** The main sections of the app. Analytics events contain these names. */
export const BottomTab = {
  Home: 0,
  Stats: 1,
  Updates: 2,
  Resources: 3,
  SelfCheck: 4,
  YourStatus: 5,
} as const;
export type BottomTab = (typeof BottomTab)[keyof typeof BottomTab];

/** The path of each section, indexed by `BottomTab`. */
export const BOTTOM_TAB_ROUTES: readonly string[] & Record<BottomTab, string> = [
  '/home',
  '/stats',
  '/updates',
  '/resources',
  '/selfcheck',
  '/yourstatus',
];

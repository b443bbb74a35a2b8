/** The main sections of the app. The names are also those of the analytics. */
export const BottomTab = {
  Home: 0,
  Stats: 1,
  Updates: 2,
  Resources: 3,
  SelfCheck: 4,
  YourStatus: 5,
} as const;
export type BottomTab = (typeof BottomTab)[keyof typeof BottomTab];

/** By `BottomTab`. */
export const BOTTOM_TAB_ROUTES: readonly string[] & Record<BottomTab, string> = [
  '/home',
  '/stats',
  '/updates',
  '/resources',
  '/selfcheck',
  '/yourstatus',
];

export const tabBarHeight = (appUpgrade: boolean) => (appUpgrade ? 58 : 65);

/** CSS variable with the height of the open screen's tab bar. */
export const sharedTabBarHeight = '--tab-bar-height';

/** CSS length of what covers the bottom of the window: the tab bar, or else only the safe area. */
export const belowContent = `var(${sharedTabBarHeight}, env(safe-area-inset-bottom))`;

export const tabBarHeight = (appUpgrade: boolean) => (appUpgrade ? 58 : 65);

export { type Command, type Reduced, type SliceReducer, withCommands } from './commands';
export { type AppStore, configureStore } from './configureStore';
export { discardUnreadSlice, isSliceUnread, persistWithEffects } from './persistWithEffects';
export type { RootState } from './rootState';
export {
  goBack,
  type LocationChanged,
  leaveScreen,
  push,
  replace,
  selectLocation,
  selectRouterPath,
} from './router';
export { takeForeignChanges } from './setUpCrossTabSync';
export { useAppDispatch, useAppSelector, useAppStore } from './storeHooks';
export { takeEveryOf, takeLatestOf } from './takeOf';
export { waitForSelector } from './waitForSelector';
export { withInjectedReducer } from './withInjectedReducer';

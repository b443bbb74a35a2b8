/*
 * Gives the react-redux hooks this store's state and dispatch types; at run time they are the
 * unchanged hooks.
 */
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppStore } from './configureStore';
import type { RootState } from './rootState';

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();
export const useAppStore = useStore.withTypes<AppStore>();

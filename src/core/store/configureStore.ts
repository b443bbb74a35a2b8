import type { History } from 'history';
import {
  applyMiddleware,
  createStore,
  type Middleware,
  type Store,
  type UnknownAction,
} from 'redux';
import { type Persistor, persistStore } from 'redux-persist';
import createSagaMiddleware, { type Saga, type SagaMiddleware } from 'redux-saga';
import { chooseCompose } from './chooseCompose';
import { createCommandLayer } from './commands';
import { createRootReducer, type SliceReducers } from './createRootReducer';
import { guarded } from './guarded';
import type { RootSlices, RootState } from './rootState';
import { createRouterMiddleware, createRouterReducer, locationChanged } from './router';
import { setUpCrossTabSync } from './setUpCrossTabSync';

export type AppStore = Store<RootState, UnknownAction> & {
  history: History;
  persistor: Persistor;
  runSaga: SagaMiddleware['run'];
  /** Reducers of lazily loaded screens; they take effect after `recreateReducers`. */
  injectedReducers: SliceReducers;
  recreateReducers: () => void;
};

type StoreParts = {
  history: History;
  /** All slice reducers except the router's, in the order in which they are called. */
  slices: SliceReducers;
  /** The persisted slices that take over the changes of other tabs. */
  sharedSlices?: readonly (keyof RootSlices)[];
  /** Started in this order. An error in one saga does not stop the others. */
  sagas: readonly Saga[];
  middleware?: readonly Middleware[];
};

export function configureStore({
  history,
  slices,
  sharedSlices = [],
  sagas,
  middleware = [],
}: StoreParts): AppStore {
  const sagaMiddleware = createSagaMiddleware();
  const { collectCommands, runCommands } = createCommandLayer();
  const builtIn: SliceReducers = { router: createRouterReducer(history), ...slices };
  const injectedReducers: SliceReducers = {};

  const composeEnhancers = chooseCompose();
  const store = createStore(
    collectCommands(createRootReducer(builtIn)),
    composeEnhancers(
      applyMiddleware(runCommands, sagaMiddleware, createRouterMiddleware(history), ...middleware),
    ),
  );
  history.listen((update) => store.dispatch(locationChanged(update)));
  const persistor = persistStore(store);
  for (const key of sharedSlices) setUpCrossTabSync(store, { key });
  document.addEventListener('visibilitychange', () => {
    // Mobile browsers may kill a hidden page without firing any further event.
    if (document.visibilityState === 'hidden') void persistor.flush();
  });
  for (const saga of sagas) sagaMiddleware.run(guarded(saga));

  return {
    ...store,
    history,
    persistor,
    runSaga: sagaMiddleware.run,
    injectedReducers,
    recreateReducers() {
      store.replaceReducer(collectCommands(createRootReducer(builtIn, injectedReducers)));
      // Triggers the rehydration of an injected slice that is persisted.
      persistor.persist();
    },
  };
}

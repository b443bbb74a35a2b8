import { compose } from 'redux';

type Inspectable = {
  __REDUX_DEVTOOLS_EXTENSION_COMPOSE__?: (options: object) => typeof compose;
};

/** Connects the store to Redux DevTools in browsers that have this extension. */
export function chooseCompose(): typeof compose {
  const { __REDUX_DEVTOOLS_EXTENSION_COMPOSE__: composeWithDevTools } = window as Inspectable;
  if (!composeWithDevTools) return compose;
  return composeWithDevTools({
    maxAge: 1000,
    // Recomputing earlier actions would run their commands again.
    shouldHotReload: false,
    autoPause: true,
    actionsDenylist: ['forms/errorsSet'],
  });
}

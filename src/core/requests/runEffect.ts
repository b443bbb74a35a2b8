import type { UnknownAction } from 'redux';
import type { Command } from '../store';

/** Returns a command that calls `work` and dispatches an action with the result or the error. */
export function runEffect<Result>(
  work: () => Result | Promise<Result>,
  succeeded: (result: Result) => UnknownAction,
  failed: (error: unknown) => UnknownAction,
): Command {
  return async ({ dispatch }) => {
    dispatch(await Promise.resolve().then(work).then(succeeded, failed));
  };
}

/** Returns commands that dispatch the actions: `withCommands(state, ...actionEffects(saved()))`. */
export function actionEffects(...actions: UnknownAction[]): Command[] {
  return actions.map(
    (action) =>
      ({ dispatch }) =>
        dispatch(action),
  );
}

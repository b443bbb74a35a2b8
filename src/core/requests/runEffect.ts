import type { UnknownAction } from 'redux';
import type { Command } from '../store';

/** A command that does some work and tells its outcome as an action. */
export function runEffect<Result>(
  work: () => Result | Promise<Result>,
  succeeded: (result: Result) => UnknownAction,
  failed: (error: unknown) => UnknownAction,
): Command {
  return async ({ dispatch }) => {
    dispatch(await Promise.resolve().then(work).then(succeeded, failed));
  };
}

/** Commands that dispatch the actions in order: `withCommands(state, ...actionEffects(saved()))`. */
export function actionEffects(...actions: UnknownAction[]): Command[] {
  return actions.map(
    (action) =>
      ({ dispatch }) =>
        dispatch(action),
  );
}

import type { Action, Dispatch, Middleware, Reducer, UnknownAction } from 'redux';
import { appLogger } from '@/vocabulary';
import type { RootState } from './rootState';

/** The store API that a command receives. Commands run once the new state is in the store. */
type CommandContext = { dispatch: Dispatch<UnknownAction>; getState: () => RootState };

export type Command = (context: CommandContext) => unknown;

const commandsMark = Symbol('commands');

/** A slice's next state, plus the commands to run once the store holds it. */
type WithCommands<State> = { [commandsMark]: readonly Command[]; state: State };

export type Reduced<State> = State | WithCommands<State>;

/** The reducer of one slice. `root` is the root state from before the action. */
export type SliceReducer<State, Event extends Action = UnknownAction> = (
  slice: State | undefined,
  action: Event,
  root: RootState,
) => Reduced<State>;

export function withCommands<State>(state: State, ...commands: Command[]): WithCommands<State> {
  return { [commandsMark]: commands, state };
}

export function splitCommands<State>(reduced: Reduced<State>): [State, readonly Command[]] {
  return typeof reduced === 'object' && reduced !== null && commandsMark in reduced
    ? [reduced.state, reduced[commandsMark]]
    : [reduced as State, []];
}

async function run(command: Command, context: CommandContext) {
  try {
    await command(context);
  } catch (error) {
    appLogger.error(error, 'A command of a reducer failed');
  }
}

/** Collects the commands that the root reducer returns and runs them after the dispatch. */
export function createCommandLayer() {
  const waiting: Command[] = [];

  const collectCommands =
    (
      reduce: (root: RootState | undefined, action: UnknownAction) => Reduced<RootState>,
    ): Reducer<RootState, UnknownAction> =>
    (root, action) => {
      const [next, commands] = splitCommands(reduce(root, action));
      waiting.push(...commands);
      return next;
    };

  // Must be the first middleware, so that subscribers and sagas see an action before its commands.
  const runCommands: Middleware<object, RootState> = (context) => (next) => (action) => {
    const result = next(action);
    for (const command of waiting.splice(0)) void run(command, context);
    return result;
  };

  return { collectCommands, runCommands };
}

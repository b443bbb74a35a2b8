/*
 * Keeps the state that the parts of a slider share and works out the thumb's position from it on
 * each render. `SliderInput` stores a pending value while the user moves the thumb and removes it
 * after calling `onChange`, so the thumb follows at once, without waiting for the caller. The
 * tooltip reports its presence through the same reducer.
 */
import { createContext, type Dispatch, type ReactNode, use, useReducer } from 'react';
import { offsetOf, restingValue, type SliderScale } from './sliderScale';

type ReducerState = {
  hasTooltip: boolean;
  /** Value of the input that was not yet passed to `onChange`. */
  pendingValue?: number;
};

type SliderAction =
  { type: 'setHasTooltip'; payload: boolean } | { type: 'setPendingValue'; payload?: number };

/**
 * `setPendingValue` without a payload removes the pending value, which hands control back to the
 * caller's value.
 */
function sliderReducer(state: ReducerState, action: SliderAction): ReducerState {
  return action.type === 'setHasTooltip'
    ? { ...state, hasTooltip: action.payload }
    : { ...state, pendingValue: action.payload };
}

type SliderState = ReducerState &
  SliderScale & {
    /**
     * Undefined while nothing is chosen, which the tooltip shows differently from a value at the
     * same position.
     */
    value?: number;
    onChange: (value: number) => void;
    disabled?: boolean;
    /** Value at the thumb's position, also while `value` is undefined. */
    numericValue: number;
    /** The position of `numericValue`, in per cent of the track. */
    tooltipOffset: number;
  };

const StateContext = createContext<SliderState | null>(null);
const DispatchContext = createContext<Dispatch<SliderAction> | null>(null);

export type SliderProviderProps = Partial<SliderScale> & {
  value?: number | null;
  onChange: (value: number) => void;
  disabled?: boolean;
  children?: ReactNode;
};

export function SliderProvider(props: SliderProviderProps) {
  const { min = 0, max = 100, step = 1, onChange, disabled, children } = props;
  const [state, dispatch] = useReducer(sliderReducer, { hasTooltip: false });
  const scale = { min, max, step };
  // A pending 40 wins over the caller's 30. `??` lets 0 count as a value, and null from the caller
  // becomes undefined.
  const value = state.pendingValue ?? props.value ?? undefined;
  // The thumb needs a position even without a value.
  const numericValue = value ?? restingValue(scale);
  const tooltipOffset = offsetOf(numericValue, scale);
  return (
    <StateContext
      value={{ ...state, ...scale, value, onChange, disabled, numericValue, tooltipOffset }}
    >
      <DispatchContext value={dispatch}>{children}</DispatchContext>
    </StateContext>
  );
}

/**
 * `Slider` also offers this hook to callers, for children of their own.
 */
export function useSliderState(): SliderState {
  const state = use(StateContext);
  if (!state) throw new Error('useSliderState must be used within a SliderProvider');
  return state;
}

export function useSliderDispatch(): Dispatch<SliderAction> {
  const dispatch = use(DispatchContext);
  if (!dispatch) throw new Error('useSliderDispatch must be used within a SliderProvider');
  return dispatch;
}

/*
 * Defines the state of the search field, the reducer that changes it and the contexts that carry
 * it. The provider fills both contexts, and the input, the options and the frame read them through
 * the two hooks. The reducer does not know the options, so the moves through the list bring their
 * number along.
 */
import { createContext, type Dispatch, use } from 'react';
import type { Message } from '../../text/message';

export type SearchOption = { value?: unknown; label: string | Message };

type ReducerState = {
  searchTerm: string;
  /** -1 while no option has the keyboard focus. */
  focusedIndex: number;
  listIsOpen: boolean;
};

export type SearchSelectState = ReducerState & { searchSelectId: string; numberOfOptions: number };

type SearchSelectAction =
  | { type: 'setSearchTerm'; payload: string }
  | { type: 'setFocusedIndex'; payload: number }
  | { type: 'clear' | 'closeList' | 'openList' }
  | { type: 'focusNextOption' | 'focusPreviousOption'; numberOfOptions: number };

/**
 * Leaves out `searchTerm`, so that closing the list keeps the text.
 */
export const closedList = { focusedIndex: -1, listIsOpen: false };

export function searchSelectReducer(state: ReducerState, action: SearchSelectAction): ReducerState {
  const { focusedIndex } = state;
  switch (action.type) {
    case 'setSearchTerm':
      // The list shows results for an earlier term, so a change of the text closes it.
      return { ...state, searchTerm: action.payload, listIsOpen: false };
    case 'setFocusedIndex':
      return { ...state, focusedIndex: action.payload };
    case 'clear':
      return { ...closedList, searchTerm: '' };
    case 'closeList':
      return { ...state, ...closedList };
    case 'openList':
      return { ...state, listIsOpen: true };
    // Wraps around: with three options, -1 leads to 0 and 2 leads back to 0. With no options the
    // result is 0 as well, so readers must compare the index with the number of options.
    case 'focusNextOption':
      return {
        ...state,
        focusedIndex: focusedIndex >= action.numberOfOptions - 1 ? 0 : focusedIndex + 1,
      };
    // With three options, both -1 and 0 lead to 2. With none, the result is -1.
    case 'focusPreviousOption':
      return {
        ...state,
        focusedIndex: (focusedIndex <= 0 ? action.numberOfOptions : focusedIndex) - 1,
      };
  }
}

type Operations = {
  dispatch: Dispatch<SearchSelectAction>;
  /** Does nothing for an index without an option. */
  selectOption: (index: number) => void;
  handleSearch: () => void;
  handleClear: () => void;
  /**
   * Meant for when the focus leaves the whole field, not when it moves between its parts, since it
   * discards an unfinished term.
   */
  handleBlur: () => void;
};

/**
 * The null default lets the hooks below detect a component outside the provider.
 */
export const SearchSelectStateContext = createContext<SearchSelectState | null>(null);
export const SearchSelectDispatchContext = createContext<Operations | null>(null);

export function useSearchSelectState(): SearchSelectState {
  const state = use(SearchSelectStateContext);
  if (!state) throw new Error('useState must be used within its Provider');
  return state;
}

export function useSearchSelectDispatch(): Operations {
  const operations = use(SearchSelectDispatchContext);
  if (!operations) throw new Error('useDispatch must be used within its Provider');
  return operations;
}

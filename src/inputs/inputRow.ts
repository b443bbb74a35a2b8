import type { ReactNode } from 'react';
import type { Validators } from '@/core/forms';
import type { QuestionItem } from '@/questionnaire/model';
import type { InputProps } from './inputProps';

export type InputRow = {
  /** Called as a function, not rendered as a component, so it must not use hooks itself. */
  render: (props: InputProps) => ReactNode;
  /** Changes are debounced. Other inputs write each change at once. */
  isTyped?: boolean;
  /**
   * Extra validators for the app's own forms. On questionnaire pages only the validators of the
   * questionnaire engine can stop the user from continuing.
   */
  validators?: Validators;
  /**
   * The input shows errors beside its own fields. The list of errors above the input then shows
   * only those that have an entry in `messages`.
   */
  showsOwnMessages?: boolean;
  /**
   * The input itself shows the errors that have an entry in `messages`, so the list of errors above
   * the input leaves them out.
   */
  takesMessages?: boolean;
  /**
   * Loads the input's code in advance. `question` is undefined for a member of a composite input.
   */
  preload?: (question?: QuestionItem) => Promise<unknown> | undefined;
  /** For a composite input: the types of the inputs inside it whose code must be preloaded too. */
  members?: readonly string[];
};

/**
 * Input rows, keyed by input type. Each folder of inputs exports one such object, and
 * `inputsByType` merges these objects.
 */
export type InputRows = Readonly<Record<string, InputRow>>;

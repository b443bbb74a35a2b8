import type { ReactNode } from 'react';
import type { Validators } from '@/core/forms';
import type { QuestionItem } from '@/questionnaire/model';
import type { InputProps } from './inputProps';

export type InputRow = {
  /** Not a component: hooks belong in the input that it returns. */
  render: (props: InputProps) => ReactNode;
  /** Changes are debounced. Other inputs write each change at once. */
  isTyped?: boolean;
  /** Added for callers outside questionnaires. A page is stopped only by the engine's rules. */
  validators?: Validators;
  /** The input shows its errors beside its parts, so those without a message stay silent above. */
  showsOwnMessages?: boolean;
  /** The input shows the caller's `messages` too, so that nothing shows above it. */
  takesMessages?: boolean;
  /** Fetches the code that the input loads on demand. A composite's member has no question. */
  preload?: (question?: QuestionItem) => Promise<unknown> | undefined;
  /** The types of a composite's members, as far as they load code on demand. */
  members?: readonly string[];
};

/** By input type. Each folder of inputs exports its own, and `inputsByType` joins them. */
export type InputRows = Readonly<Record<string, InputRow>>;

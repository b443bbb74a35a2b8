import type { ReactNode } from 'react';
import type { Validators } from '@/core/forms';
import type { InputProps } from './inputProps';

export type InputRow = {
  /** Draws the input. It is no component: hooks belong into the input itself. */
  render: (props: InputProps) => ReactNode;
  /** The form gets the answer after a pause in typing. Other inputs write each change at once. */
  isTyped?: boolean;
  /** What any answer of the type must pass, beside the question's own checks. */
  validators?: Validators;
  /** The input shows its errors beside its parts, so those without a message stay silent above. */
  showsOwnMessages?: boolean;
};

/** By input type. Each folder of inputs exports its own as `inputRows` from `inputRows.tsx`. */
export type InputRows = Readonly<Record<string, InputRow>>;

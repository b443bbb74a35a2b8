/*
 * Maps two input names to radio buttons, each wrapped in a `Control` that receives the row's
 * props.
 */
import { Control } from '@/core/forms';
import type { InputRows } from '../inputRow';
import { BooleanInput } from './BooleanInput';
import { RadioInput } from './RadioInput';

export const choiceRows: InputRows = {
  boolean: { render: (props) => <Control component={BooleanInput} {...props} /> },
  radio: { render: (props) => <Control component={RadioInput} {...props} /> },
};

/*
 * Maps question types to the inputs that render them. Text types get a `Control` around a text
 * field or text area, and three types render nothing.
 */
import { Control } from '@/core/forms';
import type { InputRow, InputRows } from '../inputRow';
import { TextAreaInput } from './TextAreaInput';
import { TextInput } from './TextInput';

const nothing = { render: () => null };

const typed = (render: InputRow['render']): InputRow => ({ render, isTyped: true });

/**
 * Props before the spread, such as `type`, give way to the caller's props, while the `placeholder`
 * after it wins over them.
 */
export const basicRows: InputRows = {
  display: nothing,
  group: nothing,
  summary: nothing,

  string: typed((props) => <Control component={TextInput} trimOnBlur {...props} />),
  text: typed((props) => <Control component={TextAreaInput} {...props} />),
  email: typed((props) => <Control component={TextInput} type="email" {...props} />),
  password: typed((props) => <Control component={TextInput} type="password" {...props} />),
  url: typed((props) => <Control component={TextInput} type="url" {...props} />),
  postalCode: typed((props) => <Control component={TextInput} {...props} placeholder="A1A 1A1" />),
};

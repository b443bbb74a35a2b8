/*
 * Maps question types to the inputs that render them, each wrapped in a `Control`, or to nothing
 * for three types. Numbers differ from the text types in that their row also brings a validator.
 */
import { Control } from '../../core/forms';
import { typeValidators } from '../../questionnaire/validators';
import type { InputRow, InputRows } from '../inputRegistry';
import { DecimalInput } from '../quantities/DecimalInput';
import { TextAreaInput } from './TextAreaInput';
import { TextInput } from './TextInput';

const nothing = { render: () => null };

const typed = (render: InputRow['render']): InputRow => ({ render, isTyped: true });

/**
 * One row serves both `integer` and `decimal`. The validator's key `number` is also a key of
 * `formInputErrorMessages`, which is looked up by validator name, so the two have to stay the
 * same.
 */
const number: InputRow = {
  ...typed((props) => <Control component={DecimalInput} {...props} />),
  validators: { number: typeValidators.checkNumber },
};

/**
 * The order of the spread matters: `type` and `trimOnBlur` are defaults that the caller's props
 * can replace, the `placeholder` is not.
 */
export const inputRows: InputRows = {
  display: nothing,
  group: nothing,
  summary: nothing,

  string: typed((props) => <Control component={TextInput} trimOnBlur {...props} />),
  text: typed((props) => <Control component={TextAreaInput} {...props} />),
  email: typed((props) => <Control component={TextInput} type="email" {...props} />),
  password: typed((props) => <Control component={TextInput} type="password" {...props} />),
  url: typed((props) => <Control component={TextInput} type="url" {...props} />),
  postalCode: typed((props) => <Control component={TextInput} {...props} placeholder="A1A 1A1" />),
  integer: number,
  decimal: number,
};

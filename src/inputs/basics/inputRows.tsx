import { Control } from '../../core/forms';
import { typeValidators } from '../../questionnaire/validators';
import type { InputRows } from '../inputRegistry';
import { NumericUnitInput } from './NumericUnitInput';
import { TextAreaInput } from './TextAreaInput';
import { TextInput } from './TextInput';

const nothing = { render: () => null };
const number = { number: typeValidators.checkNumber };

export const inputRows: InputRows = {
  display: nothing,
  group: nothing,
  summary: nothing,

  string: { render: (props) => <Control component={TextInput} trimOnBlur {...props} /> },
  text: { render: (props) => <Control component={TextAreaInput} {...props} /> },
  email: { render: (props) => <Control component={TextInput} type="email" {...props} /> },
  password: { render: (props) => <Control component={TextInput} type="password" {...props} /> },
  url: { render: (props) => <Control component={TextInput} type="url" {...props} /> },
  postalCode: {
    render: (props) => <Control component={TextInput} {...props} placeholder="A1A 1A1" />,
  },
  integer: {
    render: ({ controlProps, ...props }) => (
      <Control
        component={NumericUnitInput}
        {...props}
        controlProps={{ ...controlProps, step: 1 }}
      />
    ),
    validators: number,
  },
  decimal: {
    render: (props) => (
      <Control component={NumericUnitInput} {...props} controlProps={{ step: 'any' }} />
    ),
    validators: number,
  },
};

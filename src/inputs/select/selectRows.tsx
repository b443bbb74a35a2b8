import { Control } from '@/core/forms';
import type { InputRows } from '../inputRow';
import { LanguageInput } from './LanguageInput';
import { SelectInput } from './SelectInput';

export const selectRows: InputRows = {
  choice: {
    render: (props) => <Control component={SelectInput} multi={props.repeats} {...props} />,
  },
  'open-select': {
    render: (props) => (
      <Control component={SelectInput} multi={props.repeats} {...props} creatable />
    ),
  },
  language: {
    render: (props) => <Control component={LanguageInput} multi={props.repeats} {...props} />,
  },
};

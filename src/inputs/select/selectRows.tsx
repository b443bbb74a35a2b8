import { Control } from '@/core/forms';
import type { QuestionItem } from '@/questionnaire/model';
import type { InputRows } from '../inputRow';
import { LanguageInput } from './LanguageInput';
import { loadAutocomplete } from './SelectControl';
import { isLong, SelectInput } from './SelectInput';

/** Whether the question's own settings allow a native select. */
const isNative = ({ repeats, predefinedOptions, options = [] }: QuestionItem) =>
  !repeats && !predefinedOptions && !isLong(options) && !options.some((option) => 'icon' in option);

export const selectRows: InputRows = {
  choice: {
    render: (props) => <Control component={SelectInput} multi={props.repeats} {...props} />,
    preload: (question) => (question && isNative(question) ? undefined : loadAutocomplete()),
  },
  'open-select': {
    render: (props) => (
      <Control component={SelectInput} multi={props.repeats} {...props} creatable />
    ),
    preload: loadAutocomplete,
  },
  language: {
    render: (props) => <Control component={LanguageInput} multi={props.repeats} {...props} />,
    preload: loadAutocomplete,
  },
};

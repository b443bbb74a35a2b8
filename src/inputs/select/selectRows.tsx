/*
 * Maps question types to the input that renders them and to the code that is worth loading before
 * they appear. `creatable` comes after the question's props, so these cannot turn it off.
 */
import { Control } from '@/core/forms';
import type { QuestionItem } from '@/questionnaire/model';
import type { InputRows } from '../inputRow';
import { LanguageInput } from './LanguageInput';
import { loadAutocomplete } from './SelectControl';
import { isLong, SelectInput } from './SelectInput';

/** Whether a native select is enough for the question, so that no code needs to be preloaded. */
const isNative = ({ repeats, predefinedOptions, options = [] }: QuestionItem) =>
  !repeats && !predefinedOptions && !isLong(options) && !options.some((option) => 'icon' in option);

export const selectRows: InputRows = {
  choice: {
    render: (props) => <Control component={SelectInput} multi={props.repeats} {...props} />,
    // Without a question nothing proves that a native select is enough, so the autocomplete is
    // loaded. Eleven options on a computer also need it, ten plain ones do not.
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

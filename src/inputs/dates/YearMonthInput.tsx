import { useFieldErrors } from '@/core/forms';
import { typeValidators } from '@/questionnaire/validators';
import { InputParts } from '../basics/InputParts';
import type { InputProps } from '../inputProps';
import { ValidationErrors } from '../ValidationErrors';
import { DatePartRow, DatePartSelect } from './DatePartSelect';
import { yearInputMessages, yearMonthMessages } from './datePartMessages';
import { useDateParts } from './useDateParts';

const { invalidMonth, invalidYear } = yearInputMessages;
const { monthRequired, yearRequired, specifyAYear } = yearMonthMessages;

export function YearMonthInput(props: InputProps) {
  const select = useDateParts(props, ['year', 'month'], typeValidators.yearMonth);
  const failing = useFieldErrors(props.model);
  // An optional month without a year fails validation, so the user must be able to clear it.
  const lacksYear = failing.includes('yearIfMonth') && !failing.includes('required');
  return (
    <InputParts {...props}>
      <DatePartRow>
        <DatePartSelect
          {...select('month')}
          className="ym-input-month"
          clearable={lacksYear}
          messages={{ month: invalidMonth, required: monthRequired }}
        />
        <DatePartSelect
          {...select('year')}
          className="ym-input-year"
          messages={{ year: invalidYear, required: yearRequired }}
        />
      </DatePartRow>
      <ValidationErrors
        id={props.errorsId}
        model={props.model}
        showValidation={props.showValidation}
        messages={{ yearIfMonth: specifyAYear }}
        noDefaultMessage
      />
    </InputParts>
  );
}

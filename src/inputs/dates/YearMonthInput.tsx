/*
 * Edits a year and month with two selects, the month shown first. Each select has messages for its
 * own errors, while a month without a year is an error of the whole answer and appears below the
 * row. That same error decides whether the month can be cleared.
 */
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
  // Names the parts that make up the answer; the order on the screen is set separately by the
  // markup below.
  const select = useDateParts(props, ['year', 'month'], typeValidators.yearMonth);
  // Read from the whole answer, because `yearIfMonth` concerns both parts. With March chosen and
  // no year, an optional question lets the user clear March, but a required one does not, since
  // only a year can complete it.
  const failing = useFieldErrors(props.model);
  // A month without a year is invalid. If the answer is optional, the user can clear the month.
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

/*
 * Edits a full date with three selects for month, day and year. `useDateParts` supplies the props
 * of each select, and the errors of the whole answer are shown once, below the row. Those errors
 * also decide whether the selects can be cleared.
 */
import { useFieldErrors } from '@/core/forms';
import { typeValidators } from '@/questionnaire/validators';
import { InputParts } from '../basics/InputParts';
import type { InputProps } from '../inputProps';
import { ValidationErrors } from '../ValidationErrors';
import { DatePartRow, DatePartSelect, type DatePartSettings } from './DatePartSelect';
import { yearMonthDayMessages, yearMonthMessages } from './datePartMessages';
import { useDateParts } from './useDateParts';

/**
 * The order here is the order on the screen.
 */
const parts = ['month', 'day', 'year'] as const;

/**
 * The keys do double duty: a failing key found here counts as a gap, which makes the selects
 * clearable and adds these texts. For example, a month without a year fails `yearIfMonth`.
 */
const gapMessages = {
  yearIfMonth: yearMonthMessages.specifyAYear,
  monthIfDay: yearMonthMessages.monthRequired,
};

export function YearMonthDayInput(props: InputProps & DatePartSettings) {
  const { model, menuPlacement, showValidation, errorsId } = props;
  const select = useDateParts(props, parts, typeValidators.yearMonthDay);
  // Holds the keys of the failing validators. With `required` among them there is no gap to clear,
  // and only the text for an invalid date remains below the row.
  const failing = useFieldErrors(model);
  // An optional date with a missing part fails validation, so the user must be able to clear the
  // other parts.
  const hasGap = !failing.includes('required') && failing.some((key) => key in gapMessages);
  return (
    <InputParts {...props}>
      <DatePartRow className="year-month-day-container">
        {parts.map((part) => (
          <DatePartSelect
            key={part}
            {...select(part)}
            testId={`ymd-${part}`}
            clearable={props.clearable ?? hasGap}
            menuPlacement={menuPlacement}
          />
        ))}
      </DatePartRow>
      <ValidationErrors
        id={errorsId}
        model={model}
        showValidation={showValidation}
        messages={{ yearMonthDay: yearMonthDayMessages.invalidDate, ...(hasGap && gapMessages) }}
        noDefaultMessage
      />
    </InputParts>
  );
}

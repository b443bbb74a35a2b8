/*
 * Renders a question that is answered with a year alone, as a single select. `useDateParts`
 * supplies the select's props from the question and the year validators, and the select receives
 * the error text itself.
 */
import { typeValidators } from '@/questionnaire/validators';
import type { InputProps } from '../inputProps';
import { DatePartRow, DatePartSelect } from './DatePartSelect';
import { yearInputMessages } from './datePartMessages';
import { useDateParts } from './useDateParts';

export function YearInput(props: InputProps) {
  const select = useDateParts(props, ['year'], typeValidators.year);
  return (
    <DatePartRow>
      <DatePartSelect
        {...select('year')}
        className="year-select"
        labelId={props.labelId}
        messages={{ year: yearInputMessages.invalidYear }}
      />
    </DatePartRow>
  );
}

/*
 * Edits one answer that consists of a date and a time, shown as two fields side by side. Each
 * field reports only its own half, and the handlers here join it with the other half before
 * calling `onChange`. A new date also passes the present time through `moveTime`, which corrects
 * its UTC offset or drops it. A default can fill the answer through the same path as a chosen
 * time.
 */
import { styled } from '@mui/material/styles';
import type { ComponentProps, FocusEvent } from 'react';
import { useIntl } from 'react-intl';
import type { FieldPath } from '@/core/forms';
import type { DateTimeAnswer } from '@/questionnaire/answers';
import { InputParts } from '../basics/InputParts';
import type { InputProps } from '../inputProps';
import { ValidationErrors } from '../ValidationErrors';
import { moveTime } from './clock';
import { DateInput } from './DateInput';
import { dateTimeMessages } from './dateTimeMessages';
import { TimeInput } from './TimeInput';
import { useFollowedDefault } from './useFollowedDefault';

// Date and time wrap onto two lines where they have no room side by side.
const Row = styled('div')({
  display: 'flex',
  flexWrap: 'wrap',
  gap: '0.5rem',
  '& > *': { flex: '1 1 9rem', minWidth: 0 },
  // The date needs more room than the time.
  '& > :first-of-type': { flexBasis: '11rem' },
});

const errorMessages = {
  requiredDate: dateTimeMessages.requiredDate,
  requiredTime: dateTimeMessages.requiredTime,
  date: dateTimeMessages.invalidDate,
};

type Props = Pick<
  InputProps,
  'labelId' | 'questionText' | 'errorsId' | 'showValidation' | 'disabled' | 'timeRange'
> & {
  value?: DateTimeAnswer | null;
  onChange: (answer: DateTimeAnswer) => void;
  /**
   * Also called straight after a time is chosen or a default is applied, and then without an
   * event.
   */
  onBlur?: (event?: FocusEvent) => void;
  /** Path of the answer, whose errors are shown. */
  name: FieldPath;
  /**
   * Spread after the question text, `disabled` and `timeRange`, so it can replace those, but not
   * the value or the handlers.
   */
  dateProps?: Partial<ComponentProps<typeof DateInput>>;
  timeProps?: Partial<ComponentProps<typeof TimeInput>>;
  /** The answer follows this default until the user changes the answer. */
  defaultVal?: DateTimeAnswer | null;
};

export function DateTimeInput(props: Props) {
  const { onChange, onBlur, name, showValidation, disabled, timeRange, errorsId } = props;
  const { formatMessage } = useIntl();
  // A missing answer becomes an empty object, so `date` and `time` can be read without a check and
  // are both undefined.
  const answer: DateTimeAnswer = props.value ?? {};
  const { date, time } = answer;

  // Reports a complete step: the change first, then the blur, so that a blur handler runs after
  // the new answer was handed over. The date field does not use it, because a date that is still
  // being typed is not complete.
  const give = (next: DateTimeAnswer) => {
    onChange(next);
    onBlur?.();
  };
  useFollowedDefault(answer, props.defaultVal, give);

  return (
    <InputParts {...props}>
      <Row>
        <DateInput
          questionText={formatMessage(dateTimeMessages.date)}
          disabled={disabled}
          timeRange={timeRange}
          {...props.dateProps}
          value={date}
          onChange={(day, isFinished) => {
            // While the date is unfinished, no range is passed, so the time survives half-typed
            // dates. Once it is finished, a time outside the range is dropped: with `futureonly`
            // at 15:00, finishing today's date removes a time of 09:00, but tomorrow's date keeps
            // it.
            const setting = { date: day, timeRange: isFinished ? timeRange : undefined };
            onChange({ date: day, time: moveTime(time, setting) });
          }}
          onBlur={onBlur}
        />
        <TimeInput
          questionText={formatMessage(dateTimeMessages.time)}
          disabled={disabled}
          timeRange={timeRange}
          {...props.timeProps}
          value={time}
          selectedDate={date}
          onChange={(chosen) => give({ date, time: chosen ?? undefined })}
        />
      </Row>
      <ValidationErrors
        model={name}
        showValidation={showValidation}
        messages={errorMessages}
        noDefaultMessage
        hideSiblingErrors
        id={errorsId}
      />
    </InputParts>
  );
}

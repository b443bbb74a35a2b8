import { DateTime } from 'luxon';
import { type FocusEvent, useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { checkDate } from '@/questionnaire/validators';
import { type FieldAttributes, fieldAttributes } from '../basics/fieldAttributes';
import { InputGroup } from '../basics/InputGroup';
import { leaveOnEnter } from '../basics/leaveOnEnter';
import { NativeField } from '../basics/nativeFields';
import { useTyped } from '../basics/useTyped';
import { CalendarButton } from './CalendarButton';
import { calendarMessages } from './calendarMessages';
import { readDay, writeDay } from './dayText';
import { cleanDay, limitDay, maskDay, readTypedDay } from './typedDay';

type Props = Omit<FieldAttributes, 'onBlur'> & {
  value?: string | null;
  /**
   * Called at each key press, also with text that fails the `date` validator. It is called again,
   * with `isFinished` and a date in the time range, when the user leaves the field.
   */
  onChange: (day: string | null, isFinished: boolean) => void;
  onBlur?: (event?: FocusEvent) => void;
  timeRange?: string;
  /** Fills in today's date if the answer is empty. */
  defaultDate?: boolean;
  /** Renders the calendar button before the field instead of after it. */
  leftAddOn?: boolean;
};

export function DateInput(props: Props) {
  const { value, onChange, onBlur, timeRange, defaultDate, leftAddOn, disabled } = props;
  const { formatMessage } = useIntl();
  const [typed, remember] = useTyped<string | undefined>(value);
  const [shownMonth, setShownMonth] = useState<DateTime>();

  const now = DateTime.now();
  const selected = shownMonth ?? readDay(value) ?? now;

  const type = (field: HTMLInputElement) => {
    const caret = field.selectionStart ?? field.value.length;
    const isAtEnd = caret >= field.value.length;
    const text = isAtEnd ? maskDay(field.value) : cleanDay(field.value);
    if (!isAtEnd && text !== field.value) {
      // Write the cleaned text to the field directly. If React wrote it, the caret would jump to
      // the end.
      const position = cleanDay(field.value.slice(0, caret)).length;
      field.value = text;
      field.setSelectionRange(position, position);
    }
    const day = readTypedDay(text);
    remember(text, day);
    setShownMonth(undefined);
    onChange(day, false);
  };

  const finishTyping = () => {
    const day = limitDay(value ?? null, { timeRange, now });
    // A valid date changes to its stored format. Invalid text stays as typed.
    if (checkDate(day)) remember(undefined, day);
    onChange(day, true);
  };

  const give = (day: string | null) => {
    remember(undefined, day);
    setShownMonth(undefined);
    onChange(day, true);
    onBlur?.();
  };

  // An answer that the user has cleared is null, and stays so when the input is mounted again.
  const [startsToday] = useState(defaultDate && value === undefined && !disabled);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only on mount.
  useEffect(() => {
    if (startsToday) give(writeDay(now));
  }, [startsToday]);

  const calendar = (
    <CalendarButton
      value={value}
      selected={selected}
      timeRange={timeRange}
      disabled={disabled}
      onChange={give}
      onMonthChange={setShownMonth}
    />
  );

  return (
    <InputGroup>
      {leftAddOn && calendar}
      <NativeField
        {...fieldAttributes({ ...props, onBlur: undefined })}
        inputMode="numeric"
        autoComplete="off"
        placeholder={props.placeholder || formatMessage(calendarMessages.datePlaceholder)}
        value={typed ?? value ?? ''}
        onChange={({ target }) => type(target)}
        onKeyDown={leaveOnEnter}
        onBlur={(event) => {
          if (typed !== undefined) finishTyping();
          onBlur?.(event);
        }}
      />
      {!leftAddOn && calendar}
    </InputGroup>
  );
}

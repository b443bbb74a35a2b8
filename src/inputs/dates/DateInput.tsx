import { DateTime } from 'luxon';
import { type FocusEvent, useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { type FieldAttributes, fieldAttributes } from '../basics/fieldAttributes';
import { InputGroup } from '../basics/InputGroup';
import { leaveOnEnter } from '../basics/leaveOnEnter';
import { NativeField } from '../basics/nativeFields';
import { CalendarButton } from './CalendarButton';
import { calendarMessages } from './calendarMessages';
import { readDay, writeDay } from './dayText';
import { completeDay, maskDay } from './typedDay';

type Props = Omit<FieldAttributes, 'onBlur'> & {
  value?: string | null;
  /** Hears whole dates while they are typed, and what was meant by others once the field is left. */
  onChange: (day: string | null) => void;
  onBlur?: (event?: FocusEvent) => void;
  timeRange?: string;
  /** The answer begins as today. */
  defaultDate?: boolean;
  /** The button of the calendar stands before the field. */
  leftAddOn?: boolean;
};

export function DateInput(props: Props) {
  const { value, onChange, onBlur, timeRange, defaultDate, leftAddOn, disabled } = props;
  const { formatMessage } = useIntl();
  const [typed, setTyped] = useState<string>();
  // Fills in what is not typed: the date as it was, or the month that the calendar shows.
  const [base, setBase] = useState<DateTime>();

  const now = DateTime.now();
  const selected = base ?? readDay(value) ?? now;
  const complete = (text: string) => completeDay(text, { base: selected, timeRange, now });

  const type = (text: string) => {
    const masked = maskDay(text);
    setTyped(masked);
    setBase(selected);
    const day = complete(masked);
    if (masked === (day ?? '')) onChange(day);
  };

  const give = (day: string | null, event?: FocusEvent) => {
    setTyped(undefined);
    setBase(undefined);
    onChange(day);
    onBlur?.(event);
  };

  const [startsToday] = useState(defaultDate && !value && !disabled);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, since it may be taken back.
  useEffect(() => {
    if (startsToday) give(writeDay(now));
  }, [startsToday]);

  const calendar = (
    <CalendarButton
      value={value}
      selected={selected}
      timeRange={timeRange}
      disabled={disabled}
      onChange={(day) => give(day)}
      onMonthChange={setBase}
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
        onChange={({ target }) => type(target.value)}
        onKeyDown={leaveOnEnter}
        onBlur={(event) => {
          if (typed === undefined) onBlur?.(event);
          else give(complete(typed), event);
        }}
      />
      {!leftAddOn && calendar}
    </InputGroup>
  );
}

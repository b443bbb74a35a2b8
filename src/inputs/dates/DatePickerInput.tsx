import { DateTime } from 'luxon';
import { type ComponentProps, useMemo } from 'react';
import { Control } from '@/core/forms';
import { LazyComponent } from '@/core/routing';
import { InputParts } from '../basics/InputParts';
import type { InputProps } from '../inputProps';
import { ValidationErrors } from '../ValidationErrors';
import { dateTimeMessages } from './dateTimeMessages';
import type MaterialDatePicker from './MaterialDatePicker';
import { readMoment } from './pickedMoment';

const loadPicker = () => import('./MaterialDatePicker');

const LazyPicker = (props: ComponentProps<typeof MaterialDatePicker>) => (
  <LazyComponent {...props} loadComponent={loadPicker} />
);

const errorMessages = {
  maxDate: dateTimeMessages.afterMaxDate,
  minDate: dateTimeMessages.beforeMinDate,
};

/** For the app's own forms: `config` may hold the first and the last date that can be chosen. */
export function DatePickerInput(props: InputProps) {
  const { model, config, validators, showValidation, errorsId } = props;
  const [latest, earliest] = [config?.maxDate, config?.minDate];
  const { maxDate, minDate } = useMemo(
    () => ({
      maxDate: readMoment(latest) ?? DateTime.now().plus({ years: 50 }).endOf('year'),
      minDate: readMoment(earliest) ?? DateTime.now().minus({ years: 110 }).startOf('year'),
    }),
    [latest, earliest],
  );
  const allValidators = useMemo(() => {
    const checkDay = (isValid: (day: DateTime) => boolean) => (picked: unknown) => {
      const day = readMoment(picked);
      return !day || isValid(day);
    };
    return {
      ...validators,
      date: checkDay((day) => day.isValid),
      maxDate: checkDay((day) => !(day.startOf('day') > maxDate)),
      minDate: checkDay((day) => !(day.endOf('day') < minDate)),
    };
  }, [validators, maxDate, minDate]);

  return (
    <InputParts {...props}>
      <Control
        component={LazyPicker}
        model={model}
        validators={allValidators}
        onChange={props.onChange}
        disabled={props.disabled}
        maxDate={maxDate}
        minDate={minDate}
        controlProps={props.controlProps}
      />
      <ValidationErrors
        model={model}
        showValidation={showValidation}
        messages={errorMessages}
        hideSiblingErrors
        id={errorsId}
      />
    </InputParts>
  );
}

/*
 * Renders a date question with a Material picker whose code is loaded on demand, and checks the
 * answer against an optional first and last date. The limits in `config` take two paths:
 * `datePickerValidators` turns them into checks whose failures `ValidationErrors` shows, and
 * `datePickerRange` turns them into props for `Control`.
 */
import { type ComponentProps, useMemo } from 'react';
import { Control } from '@/core/forms';
import { LazyComponent } from '@/core/routing';
import { datePickerRange, datePickerValidators } from '@/questionnaire/validators';
import { InputParts } from '../basics/InputParts';
import { MissingCodeNotice } from '../basics/MissingCodeNotice';
import type { InputProps } from '../inputProps';
import { ValidationErrors } from '../ValidationErrors';
import { dateTimeMessages } from './dateTimeMessages';
import type MaterialDatePicker from './MaterialDatePicker';

/**
 * The component is imported above as a type only, so this dynamic import is what brings in the
 * picker's code. A plain import would put that code into this module's own chunk.
 */
export const loadDatePicker = () => import('./MaterialDatePicker');

const LazyPicker = (props: ComponentProps<typeof MaterialDatePicker>) => (
  <LazyComponent {...props} loadComponent={loadDatePicker} fallback={<MissingCodeNotice />} />
);

const errorMessages = {
  maxDate: dateTimeMessages.afterMaxDate,
  minDate: dateTimeMessages.beforeMinDate,
};

/** `config` may hold the first and the last date that can be chosen. */
export function DatePickerInput(props: InputProps) {
  const { model, config, validators, showValidation, errorsId } = props;
  const [minDate, maxDate] = [config?.minDate, config?.maxDate];
  // The range checks are spread last, so they replace a passed validator with the same key. The
  // limits are separate dependencies, so a new `config` object with the identical limits does not
  // build new validators.
  const allValidators = useMemo(
    () => ({ ...validators, ...datePickerValidators({ minDate, maxDate }) }),
    [validators, minDate, maxDate],
  );

  return (
    <InputParts {...props}>
      <Control
        component={LazyPicker}
        model={model}
        validators={allValidators}
        onChange={props.onChange}
        disabled={props.disabled}
        {...datePickerRange(config)}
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

/*
 * Renders a time question with a Material clock whose code is loaded on demand. `Control` connects
 * the lazy picker to the question's model and validators, and `InputParts` names the field.
 */
import type { ComponentProps } from 'react';
import { Control } from '@/core/forms';
import { LazyComponent } from '@/core/routing';
import { InputParts } from '../basics/InputParts';
import { MissingCodeNotice } from '../basics/MissingCodeNotice';
import type { InputProps } from '../inputProps';
import type MaterialTimePicker from './MaterialTimePicker';

/**
 * With only the type imported above, the clock's code stays out of this chunk until the function
 * is called.
 */
export const loadTimePicker = () => import('./MaterialTimePicker');

const LazyPicker = (props: ComponentProps<typeof MaterialTimePicker>) => (
  <LazyComponent {...props} loadComponent={loadTimePicker} fallback={<MissingCodeNotice />} />
);

export function TimePickerInput(props: InputProps) {
  return (
    <InputParts {...props}>
      <Control
        component={LazyPicker}
        model={props.model}
        validators={props.validators}
        onChange={props.onChange}
        disabled={props.disabled}
        controlProps={props.controlProps}
      />
    </InputParts>
  );
}

/*
 * Puts the slider together: the value and its scale go to the provider, the other props to the
 * native input, and `disabled` to both. The children are rendered inside the provider, so they can
 * read the slider's state.
 */
import { SliderInput, type SliderInputProps } from './SliderInput';
import { SliderProvider, type SliderProviderProps, useSliderState } from './SliderProvider';
import { SliderTooltip } from './SliderTooltip';
import { Ticks } from './Ticks';

function RangeSlider({
  value,
  onChange,
  min,
  max,
  step,
  ...input
}: SliderProviderProps & SliderInputProps) {
  return (
    <SliderProvider
      value={value}
      onChange={onChange}
      min={min}
      max={max}
      step={step}
      disabled={input.disabled}
    >
      <SliderInput {...input} />
    </SliderProvider>
  );
}

/** A native range input for whole numbers; `Tooltip` and `Ticks` are its optional children. */
export const Slider = Object.assign(RangeSlider, { Tooltip: SliderTooltip, Ticks, useSliderState });

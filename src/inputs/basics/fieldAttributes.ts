import type { ComponentProps, FocusEventHandler, KeyboardEventHandler } from 'react';
import type { InputProps } from '../inputProps';

type Named = Pick<InputProps, 'labelId' | 'questionText' | 'errorsId' | 'required'>;

/** ARIA attributes that connect a control with its question and its error messages. */
export const ariaOf = ({ labelId, questionText, errorsId, required }: Named) => ({
  'aria-labelledby': labelId,
  'aria-label': labelId ? undefined : questionText,
  'aria-describedby': errorsId,
  'aria-required': required || undefined,
});

const passed = [
  'autoComplete',
  'autoFocus',
  'className',
  'disabled',
  'id',
  'inputMode',
  'max',
  'min',
  'name',
  'placeholder',
  'readOnly',
  'step',
  'style',
] as const;

type Passed = Pick<ComponentProps<'input'>, (typeof passed)[number]>;

type Handlers = {
  onFocus?: FocusEventHandler;
  onBlur?: FocusEventHandler;
  onKeyDown?: KeyboardEventHandler;
};

export type FieldAttributes = Named & Passed & Handlers;

/** Picks the props of an input that a native `<input>`, `<textarea>` or `<select>` accepts. */
export function fieldAttributes(props: FieldAttributes): Passed & Handlers {
  const { onFocus, onBlur, onKeyDown } = props;
  const attributes = Object.fromEntries(passed.map((name) => [name, props[name]]));
  return { ...attributes, onFocus, onBlur, onKeyDown, ...ariaOf(props) };
}

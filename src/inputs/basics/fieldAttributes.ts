import type { ComponentProps, FocusEventHandler, KeyboardEventHandler } from 'react';
import type { InputProps } from '../inputProps';

type Named = Pick<InputProps, 'labelId' | 'questionText' | 'errorsId' | 'required'>;

/** Ties a control to its question and to the errors above it. */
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

/** What a native field understands of all that an input is given. */
export function fieldAttributes(props: FieldAttributes): Passed & Handlers {
  const { onFocus, onBlur, onKeyDown } = props;
  const attributes = Object.fromEntries(passed.map((name) => [name, props[name]]));
  return { ...attributes, onFocus, onBlur, onKeyDown, ...ariaOf(props) };
}

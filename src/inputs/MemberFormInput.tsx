import { type ComponentType, createContext, useContext } from 'react';
import type { FormInputProps } from './inputProps';

/**
 * Provided by `FormInput`, which imports the composite inputs and so cannot be imported by them.
 */
export const DispatcherContext = createContext<ComponentType<FormInputProps> | null>(null);

/** Renders `FormInput` for one field of a composite input, such as the dose of a medication. */
export function MemberFormInput(props: FormInputProps) {
  const Dispatcher = useContext(DispatcherContext);
  if (!Dispatcher) throw new Error('A composite input is rendered outside FormInput');
  return <Dispatcher {...props} />;
}

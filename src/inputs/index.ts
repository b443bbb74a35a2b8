import './registerAllInputs';

export { formInputErrorMessages } from './basics/formInputErrorMessages';
export { ValidationErrorText } from './basics/ValidationErrorText';
export { FormInput } from './FormInput';
export type { ErrorMessages, FormInputProps, InputOption, InputProps } from './inputProps';
export type { InputRow, InputRows } from './inputRegistry';
export { ValidationErrors } from './ValidationErrors';
export { withResolvedModel } from './withResolvedModel';

export { SubmitButton } from './SubmitButton';
export { EmailInput } from './TextInput';

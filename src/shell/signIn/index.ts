export { EmailInput } from './AccountInput';
export { loginMessages } from './loginMessages';
export { SignInCompleter } from './SignInCompleter';
export { SubmitButton } from './SubmitButton';

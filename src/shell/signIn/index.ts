export { loginMessages } from './loginMessages';
export { PendingConsentSender } from './PendingConsentSender';
export { SubmitButton } from './SubmitButton';
export { EmailInput } from './TextInput';

export { EmailInput } from './AccountInput';
export { loginMessages } from './loginMessages';
export { PendingConsentSender } from './PendingConsentSender';
export { SubmitButton } from './SubmitButton';

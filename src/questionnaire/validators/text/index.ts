// Validators for forms without a questionnaire. They are in a separate module, because
// `typeValidators` would also load the phone-number rules of all countries.
export { isNotEmpty } from './isNotEmpty';
export { email, isJsonValidOrNull, stringMaxLengthValidator, url } from './textChecks';

// For forms without a questionnaire, because `typeValidators` would also load the phone-number
// rules of all countries.
export { isNotEmpty } from './isNotEmpty';
export { email, isJsonValidOrNull, stringMaxLengthValidator, url } from './textChecks';

// For forms without a questionnaire: the whole table brings the number plans of all countries.
export { isNotEmpty } from './isNotEmpty';
export { email, isJsonValidOrNull, stringMaxLengthValidator, url } from './textChecks';

export { adaptedValidator, adaptedValidators } from './adaptedValidator';
export { postalCodeRegexMap } from './addressChecks';
export {
  allowEmpty,
  combineRepeatingSubvalidators,
  combineSubvalidators,
  repeating,
} from './combineValidators';
export { checkDate, dateUtils } from './dateChecks';
export { datePickerRange, datePickerValidators } from './datePickerChecks';
export { validateEvPhn, validatorUtils } from './healthCardChecks';
export { CELSIUS_CODE, FAHRENHEIT_CODE } from './measurementChecks';
export { numberValidators } from './numberChecks';
export { getErrors, getValidators } from './questionValidators';
export { subvalidator, subvalidators } from './subvalidators';
export { email as checkEmail, isNotEmpty } from './text';
export { typeValidators } from './typeValidators';

export { answerValuesToArray, answerValuesToList } from './basics/answerValues';
export { formInputErrorMessages } from './basics/formInputErrorMessages';
export { HelpIcon } from './basics/HelpIcon';
export { IconLabelButton } from './basics/IconLabelButton';
export { nextInputId } from './basics/nextInputId';
export { ValidationErrorText } from './basics/ValidationErrorText';
export { clockSlots } from './dates/clockSlots';
export { DateOptionRange } from './dates/dateOptionRange';
export { dayOptions, monthOptions, yearOptions } from './dates/dateOptions';
export { PickerLanguage } from './dates/PickerLanguage';
export { FormInput } from './FormInput';
export type { ErrorMessages, FormInputProps, InputOption } from './inputProps';
export { LabelledQuestionInput } from './LabelledQuestionInput';
export { countryList } from './person/countryList';
export { localCountryName } from './person/localCountryName';
export {
  genderIdentityMessages,
  roleTypeMessages,
  sexAtBirthMessages,
} from './person/personFieldMessages';
export { telecomInputMessages } from './person/telecomInputMessages';
export { preloadInputs } from './preloadInputs';
export { celsiusToFahrenheit, fahrenheitToCelsius } from './quantities/conversions';
export type { LabelledInputProps } from './questions/LabelledMemberInput';
export { questionInputProps } from './questions/questionInputProps';
export { RequiredTextArea } from './RequiredTextArea';
export { ResponseContext } from './resources/responseContext';
export { PainFace } from './scales/PainFace';
export { SelectControl } from './select/SelectControl';
export { ValidationErrors } from './ValidationErrors';
export { withResolvedModel } from './withResolvedModel';
export { withSubmitFailedHandling } from './withSubmitFailedHandling';

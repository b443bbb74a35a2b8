/*
 * Collects the rule sets for the kinds of answers, each a map from a rule's key to its test. Rules
 * for one part of an answer are built with `subvalidator`, which looks up the value at a path,
 * while rules that compare several parts get the whole answer. A format rule such as `emailValid`
 * accepts an empty value, and a separate "required…" rule demands one. This split and the start of
 * the key matter, because `questionValidators` drops or relaxes the "required…" rules for optional
 * answers.
 */
import { checkPhone } from '@/core/phone';
import { type CheckboxAnswer, liveEntries, type MedicationSuggestAnswer } from '../answers';
import { adaptedValidators, type Test } from './adaptedValidator';
import {
  checkPartnerCountry,
  checkPartnerPostalCode,
  checkPartnerState,
  checkPostalCode,
  isAddressEmpty,
  isAddressGiven,
  postalCodeRegexMap,
} from './addressChecks';
import { checkPartnerPhone } from './checkPartnerPhone';
import { allowEmpty, combineSubvalidators } from './combineValidators';
import { checkDate, checkDateParts, dateUtils } from './dateChecks';
import { requiredPhnValue, validatorUtils } from './healthCardChecks';
import {
  checkDiastolic,
  checkDiastolicGiven,
  checkHeight,
  checkHumanTemperature,
  checkSystolic,
  checkSystolicGiven,
  checkWeight,
} from './measurementChecks';
import { checkNestedNumber, checkNumber, checkPositiveInteger } from './numberChecks';
import { subvalidator } from './subvalidators';
import { email, isJsonValidOrNull, isNotEmpty, stringMaxLengthValidator, url } from './text';
import { checkEndDateAfterStart, checkTime } from './timeChecks';

type Answer<Field extends string> = Partial<Record<Field, unknown>> | null | undefined;
/**
 * The answer of a checkbox question: a collection of entries, each with its option under `value`.
 */
type Entries = Record<string, { value?: CheckboxAnswer } | null> | null | undefined;

/** Tests that each of the fields has an answer. */
const given = (...fields: string[]) => subvalidator(isNotEmpty, ...fields.map((field) => [field]));

/** Ignores a checked "Add other" row without text, because such a row is not sent. */
const hasChecked = (entries: Entries) =>
  Object.values(entries ?? {}).some((entry) => {
    // A checked entry with a `display` of only spaces and no code does not count, but a code alone
    // is enough.
    const { checked, code, display } = entry?.value ?? {};
    return checked === true && `${code ?? ''}${display ?? ''}`.trim() !== '';
  });

/**
 * Free text is enough without a code, provided that it is not just spaces.
 */
const namesMedication = (answer: MedicationSuggestAnswer | null | undefined) =>
  Boolean(answer?.medicationCoding?.code || answer?.medicationCoding?.display?.trim());

/** If the field `yes` is true, at least one of the options must be checked. */
const checkedIf = (yes: string, options: string) => (answer: Answer<string>) =>
  !answer?.[yes] || hasChecked(answer[options] as Entries);

/**
 * The length rules accept a missing field, so an absent `line2` breaks nothing. `contact` wraps
 * this set in `allowEmpty`: there the address may be left out as a whole, but once it is begun,
 * these rules all apply.
 */
const address = adaptedValidators({
  requiredAddress: isAddressGiven,
  validLine1: subvalidator(stringMaxLengthValidator(50), ['line1']),
  validLine2: subvalidator(stringMaxLengthValidator(50), ['line2']),
  validCity: subvalidator(stringMaxLengthValidator(40), ['city']),
  validPostalCode: checkPostalCode,
  requiredLine1: given('line1'),
  requiredCity: given('city'),
  requiredState: given('state'),
  requiredPostalCode: given('postalCode'),
  requiredCountry: given('country'),
});

/**
 * Both parts are demanded separately, so that each missing one gets its own message.
 */
const name = adaptedValidators({
  requiredGivenName: given('given'),
  requiredFamilyName: given('family'),
});

/**
 * The phone number and its type are nested under `phone`, hence the two-step paths. The alternate
 * phone has only a format rule and is never demanded.
 */
const telecom = adaptedValidators({
  requiredEmail: given('email'),
  emailValid: subvalidator(email, ['email']),
  requiredPhone: subvalidator(isNotEmpty, ['phone', 'value']),
  requiredPhoneType: subvalidator(isNotEmpty, ['phone', 'use']),
  phoneValid: subvalidator(checkPhone, ['phone', 'value']),
  alternatePhoneValid: subvalidator(checkPhone, ['alternatePhone', 'value']),
});

/**
 * An hour or minute of 0 counts as given, because `isNotEmpty` accepts 0. Midnight is therefore a
 * complete time.
 */
const hours = ['time', 'value', 'hours'];
const minutes = ['time', 'value', 'minutes'];

/**
 * `required` fails if the date, the hours or the minutes are missing. `requiredDate` and
 * `requiredTime` test the same parts separately, so a missing time breaks `required` and
 * `requiredTime` but not `requiredDate`.
 */
const dateTime = adaptedValidators({
  required: subvalidator(isNotEmpty, ['date'], hours, minutes),
  requiredDate: given('date'),
  requiredTime: subvalidator(isNotEmpty, hours, minutes),
  date: subvalidator(checkDate, ['date']),
});

/**
 * A file without a known size passes. A size of exactly 10,000,000 is already too large.
 */
const fileSize = (file: Answer<'size'>) => !file?.size || Number(file.size) < 10_000_000;

/**
 * Both ends must pass. The test may itself be a rule with paths: `dateTime.requiredDate` looks for
 * `date`, so here it reads `start.date` and `end.date`.
 */
const atBothEnds = (test: Test) => subvalidator(test, ['start'], ['end']);

/** The rules for every kind of answer. The key of a rule is also the key of its error message. */
export const typeValidators = {
  address,
  bloodpressure: adaptedValidators({
    diastolic: subvalidator(checkDiastolic, ['diastolic']),
    systolic: subvalidator(checkSystolic, ['systolic']),
    required: given('diastolic', 'systolic'),
    modifiedRequiredDiastolic: checkDiastolicGiven,
    modifiedRequiredSystolic: checkSystolicGiven,
  }),
  buttonizedCounter: adaptedValidators({ required: given('value') }),
  checkbox: adaptedValidators({ required: hasChecked }),
  checkNestedNumber,
  checkNumber,
  checkPhone,
  checkPositiveInteger,
  checkTime,
  contact: {
    ...combineSubvalidators({ name, address: allowEmpty(address, isAddressEmpty), telecom }),
    requiredRelationship: given('relationship'),
  },
  date: adaptedValidators({ date: checkDate }),
  dateTime,
  diagram: adaptedValidators({ required: given('coordinates', 'diagram') }),
  email,
  evchProcedure: adaptedValidators({
    requiredProcedureName: given('procedure'),
    requiredPhysicalCheckbox: given('anyPhysicalProblems'),
    requiredAnxietyCheckbox: given('anyAnxietyProblems'),
    requiredPhysicalCheckboxOptions: checkedIf('anyPhysicalProblems', 'physicalProblems'),
    requiredAnxietyCheckboxOptions: checkedIf('anyAnxietyProblems', 'anxietyProblems'),
  }),
  file: adaptedValidators({ fileSize }),
  height: adaptedValidators({ height: checkHeight, required: given('value') }),
  jsonObject: adaptedValidators({ isJsonValidOrNull }),
  media: adaptedValidators({
    // A running upload already counts as an answer, so the person is not told that the file is
    // missing. The `uploading` rule still reports the answer until the upload has ended.
    required: (file: Answer<'uploading' | 'documentReference'>) =>
      file?.uploading || file?.documentReference,
    uploading: (file: Answer<'uploading'>) => !file?.uploading,
    // This rule and the next two only read a flag that is stored in the answer. The answer stays
    // invalid for as long as the flag is set.
    fileSize: (file: Answer<'fileTooLarge'>) => !file?.fileTooLarge,
    fileType: (file: Answer<'fileNotSupported'>) => !file?.fileNotSupported,
    serverError: (file: Answer<'serverError'>) => !file?.serverError,
  }),
  medication: adaptedValidators({ requiredMedicationName: given('medication') }),
  medicationSuggest: adaptedValidators({ requiredMedicationName: namesMedication }),
  name,
  period: adaptedValidators({
    required: atBothEnds(dateTime.required),
    requiredDate: atBothEnds(dateTime.requiredDate),
    requiredTime: atBothEnds(dateTime.requiredTime),
    date: atBothEnds(dateTime.date),
    periodEndDate: checkEndDateAfterStart,
  }),
  phn: adaptedValidators({
    requiredCode: given('code'),
    requiredValue: requiredPhnValue,
    phn: validatorUtils.validatePhn,
  }),
  phone: adaptedValidators({
    required: given('value', 'use'),
    value: subvalidator(checkPhone, ['value']),
  }),
  photo: adaptedValidators({
    required: isNotEmpty,
    // An unknown content type passes, so only a type that is given and differs from JPEG breaks
    // the rule.
    contentType: (photo: Answer<'contentType'>) =>
      !photo?.contentType || photo.contentType === 'image/jpeg',
    fileSize,
  }),
  postalCode: adaptedValidators({
    required: isNotEmpty,
    // Empty text passes here and is left to `required`, so one missing code does not cause two
    // errors.
    invalid: (text: unknown) => !isNotEmpty(text) || postalCodeRegexMap.VM.test(String(text)),
  }),
  procedure: adaptedValidators({ requiredProcedureName: given('procedure') }),
  quantity: adaptedValidators({ required: given('value', 'code') }),
  required: isNotEmpty,
  // The answer has a name only while the file is being uploaded.
  resourceAttachment: adaptedValidators({ uploading: (file: Answer<'name'>) => !file?.name }),
  resourceList: adaptedValidators({ required: (list: unknown) => liveEntries(list).length > 0 }),
  specialist: adaptedValidators({ requiredSpecialistName: given('name') }),
  stringMaxLengthValidator,
  telecom,
  temperature: adaptedValidators({
    temperature: checkHumanTemperature,
    required: given('value'),
    number: checkNestedNumber('value'),
  }),
  tessik: {
    addressValidators: adaptedValidators({
      validCountry: subvalidator(checkPartnerCountry, ['country']),
      validState: checkPartnerState,
      validPostalCode: checkPartnerPostalCode,
    }),
    phoneNumberValidators: adaptedValidators({
      validPhoneNumber: subvalidator(checkPartnerPhone, ['value']),
    }),
  },
  // The value of the picker is null after the person has cleared it.
  timePicker: adaptedValidators({ time: (picked: unknown) => !picked || checkTime(picked) }),
  // The question's unit, which may lack a code, belongs to every answer.
  unit: adaptedValidators({ required: given('value') }),
  url,
  weight: adaptedValidators({ weight: checkWeight, required: given('value') }),
  wqhProcedure: adaptedValidators({
    requiredProcedureName: given('procedure'),
    requiredProblemsCheckbox: given('anyProblems'),
    requiredProblemsCheckboxOptions: checkedIf('anyProblems', 'problems'),
  }),
  year: adaptedValidators({
    year: subvalidator(dateUtils.checkYear, ['year']),
    required: given('year'),
  }),
  yearMonth: adaptedValidators({
    month: subvalidator(dateUtils.checkMonth, ['month']),
    year: subvalidator(dateUtils.checkYear, ['year']),
    required: given('month', 'year'),
    // The `year` rule accepts an empty year, so without this rule a month alone would pass in an
    // optional answer. A year that is given must also be well formed.
    yearIfMonth: (date: Answer<'year' | 'month'>) =>
      !date?.month || dateUtils.requireYear(date.year),
  }),
  yearMonthDay: adaptedValidators({
    required: given('year', 'month', 'day'),
    // An incomplete date passes, because `required` and the rules against gaps deal with missing
    // parts. With all three parts, the day must exist: 29 February is accepted for 2024 but not
    // for 2021.
    yearMonthDay: (date: Answer<'year' | 'month' | 'day'>) =>
      !(date?.year && date.month && date.day) || checkDateParts(date),
  }),
  // A date may lack the day, or both month and day. With any other gap, the response would lose the
  // parts after the gap.
  yearMonthDayWithoutGaps: adaptedValidators({
    // A day alone breaks this rule and the next one. A month alone breaks only this one.
    yearIfMonth: (date: Answer<'year' | 'month' | 'day'>) =>
      !(date?.month || date?.day) || date.year,
    monthIfDay: (date: Answer<'month' | 'day'>) => !date?.day || date.month,
  }),
  yearMonthDayNoRequire: adaptedValidators({
    // Unlike the `yearMonthDay` rule above, this one tests the date as soon as any part is given.
    // A year alone therefore fails here, while an entirely empty date passes.
    yearMonthDay: (date: Answer<'year' | 'month' | 'day'>) =>
      !(date?.year || date?.month || date?.day) || checkDateParts(date),
  }),
};

import type { Validators } from '@/core/forms';
import type { AnswerMetadata, QuestionItem } from '../model';
import { adaptedValidators } from './adaptedValidator';
import {
  asksForAnswer,
  combineRepeatingSubvalidators,
  combineSubvalidators,
  repeating,
} from './combineValidators';
import { typeValidators } from './typeValidators';

// By input type, and for procedures by their variant.
const rulesByType: Partial<Record<string, Validators>> = {
  address: typeValidators.address,
  bloodPressure: typeValidators.bloodpressure,
  buttonizedCounter: typeValidators.buttonizedCounter,
  checkbox: typeValidators.checkbox,
  contact: typeValidators.contact,
  customDuration: typeValidators.quantity,
  date: typeValidators.date,
  dateTime: typeValidators.dateTime,
  diagram: typeValidators.diagram,
  dose: typeValidators.quantity,
  duration: typeValidators.quantity,
  email: { email: typeValidators.email },
  evchProcedure: typeValidators.evchProcedure,
  frequency: typeValidators.quantity,
  height: typeValidators.height,
  media: typeValidators.media,
  medication: typeValidators.medication,
  medicationSuggest: typeValidators.medicationSuggest,
  name: typeValidators.name,
  'open-checkbox': typeValidators.checkbox,
  period: typeValidators.period,
  phn: typeValidators.phn,
  phone: typeValidators.phone,
  photo: typeValidators.photo,
  postalCode: typeValidators.postalCode,
  procedure: typeValidators.procedure,
  specialist: typeValidators.specialist,
  specialistWithType: typeValidators.specialist,
  telecom: typeValidators.telecom,
  temperature: typeValidators.temperature,
  unit: typeValidators.unit,
  url: { url: typeValidators.url },
  weight: typeValidators.weight,
  wqhProcedure: typeValidators.wqhProcedure,
  year: typeValidators.year,
  yearMonth: typeValidators.yearMonth,
  yearMonthDay: typeValidators.yearMonthDay,
};

/** The question's rules, the same object until one of its settings changes. */
export function getValidators(question: QuestionItem): Validators | undefined {
  const settings = [
    question.procedureType ?? question.inputType,
    question.required,
    question.repeats,
    isEmailOptional(question),
    ...(question.item ?? []).flatMap((member) => [member.linkId, getValidators(member)]),
  ];
  const known = built.get(question);
  if (known?.settings.every((setting, place) => setting === settings[place])) {
    return known.validators;
  }
  const validators = buildValidators(question);
  built.set(question, { settings, validators });
  return validators;
}

type Built = { settings: readonly unknown[]; validators: Validators | undefined };
const built = new WeakMap<QuestionItem, Built>();

function buildValidators(question: QuestionItem): Validators | undefined {
  const rules = Object.entries(
    question.item?.length ? rulesOfMembers(question) : rulesOfType(question),
  ).filter(([key]) => key !== 'requiredEmail' || !isEmailOptional(question));
  return rules.length > 0 ? adaptedValidators(Object.fromEntries(rules)) : undefined;
}

function isEmailOptional({ config }: QuestionItem): boolean {
  return Boolean(config?.['telecom-optional-email'] || config?.['telecom-omit-email']);
}

function rulesOfMembers(question: QuestionItem): Validators {
  const members = question.item?.map((member) => [member.linkId, getValidators(member)]) ?? [];
  const rules = Object.fromEntries(members);
  return question.repeats
    ? combineRepeatingSubvalidators(rules, question.required)
    : combineSubvalidators(rules);
}

function rulesOfType(question: QuestionItem): Validators {
  const rules: Validators = {
    ...(question.required && { required: typeValidators.required }),
    ...rulesByType[question.procedureType ?? question.inputType],
  };
  if (question.repeats && !question.isCustomRepeating) return repeating(rules, question.required);
  if (question.required) return rules;
  return Object.fromEntries(Object.entries(rules).filter(([key]) => !asksForAnswer(key)));
}

/** The keys of the rules that the answer breaks, and whether it waits to be confirmed. */
export function getErrors(
  question: QuestionItem,
  value: unknown,
  metadata?: AnswerMetadata | null,
): Record<string, true> | null {
  // A group has no answer of its own, and each question in it is asked for itself.
  if (question.type === 'group') return null;

  const broken = Object.entries(getValidators(question) ?? {})
    .filter(([, isValid]) => !isValid(value))
    .map(([key]) => key);
  if (question.isUnconfirmed(metadata)) broken.push('unconfirmed');
  return broken.length > 0 ? Object.fromEntries(broken.map((key) => [key, true])) : null;
}

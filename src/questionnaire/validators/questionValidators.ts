/*
 * Decides which rules apply to a question and runs them on its answer. `getErrors` asks
 * `getValidators`, which reuses an earlier result or builds a new one: from the rules of the
 * members for a group or composite question, otherwise from the input type. Whether the question
 * is required or repeats then decides which rules are kept and how they are wrapped. This depends
 * on the keys, because a key that starts with "required" marks a rule that demands an answer.
 */
import type { Validators } from '@/core/forms';
import { isBlankAnswer } from '../answers';
import type { AnswerMetadata, QuestionItem } from '../model';
import { adaptedValidators } from './adaptedValidator';
import {
  allowEmpty,
  asksForAnswer,
  combineRepeatingSubvalidators,
  combineSubvalidators,
  repeating,
} from './combineValidators';
import { datePickerValidators } from './datePickerChecks';
import { numberValidators } from './numberChecks';
import { typeValidators } from './typeValidators';

/**
 * When an answer is required, these types need both a value and a unit code. The `number` rule
 * checks the value even when the answer is optional.
 */
const codedQuantity = { ...typeValidators.quantity, ...numberValidators.quantity };

// Validators by input type or procedure variant. A rule that must block a submit belongs in this
// map.
const rulesByType: Partial<Record<string, Validators>> = {
  address: typeValidators.address,
  bloodPressure: typeValidators.bloodpressure,
  buttonizedCounter: { ...typeValidators.buttonizedCounter, ...numberValidators.quantity },
  checkbox: typeValidators.checkbox,
  contact: typeValidators.contact,
  customDuration: codedQuantity,
  date: typeValidators.date,
  dateTime: typeValidators.dateTime,
  decimal: numberValidators.decimal,
  diagram: typeValidators.diagram,
  dose: codedQuantity,
  duration: codedQuantity,
  email: { email: typeValidators.email },
  evchProcedure: typeValidators.evchProcedure,
  file: typeValidators.file,
  frequency: codedQuantity,
  height: { ...typeValidators.height, ...numberValidators.quantity },
  immunizationList: typeValidators.resourceList,
  integer: numberValidators.integer,
  media: typeValidators.media,
  medication: typeValidators.medication,
  medicationList: typeValidators.resourceList,
  medicationSuggest: typeValidators.medicationSuggest,
  name: typeValidators.name,
  numericSlider: numberValidators.integer,
  'open-checkbox': typeValidators.checkbox,
  painScale: numberValidators.integer,
  period: typeValidators.period,
  phn: typeValidators.phn,
  phone: typeValidators.phone,
  photo: typeValidators.photo,
  postalCode: typeValidators.postalCode,
  procedure: typeValidators.procedure,
  quantity: numberValidators.quantity,
  rating: numberValidators.integer,
  resourceAttachment: typeValidators.resourceAttachment,
  specialist: typeValidators.specialist,
  specialistWithType: typeValidators.specialist,
  telecom: typeValidators.telecom,
  temperature: { ...typeValidators.temperature, ...numberValidators.quantity },
  timePicker: typeValidators.timePicker,
  unit: { ...typeValidators.unit, ...numberValidators.quantity },
  url: { url: typeValidators.url },
  weight: { ...typeValidators.weight, ...numberValidators.quantity },
  wqhProcedure: typeValidators.wqhProcedure,
  year: typeValidators.year,
  yearMonth: typeValidators.yearMonth,
  yearMonthDay: { ...typeValidators.yearMonthDay, ...typeValidators.yearMonthDayWithoutGaps },
};

/** By input type, the "required…" rules that also apply to an optional answer that is not empty. */
const requiredOnceBegun: Partial<Record<string, readonly string[]>> = {
  dateTime: ['requiredDate'],
  medication: ['requiredMedicationName'],
  medicationSuggest: ['requiredMedicationName'],
  period: ['requiredDate', 'requiredTime'],
  phn: ['requiredCode', 'requiredValue'],
  // The answer "yes" to "any problems?" is stored only as the list of checked problems, so it would
  // be lost if no problem were checked.
  procedure: [
    'requiredProblemsCheckboxOptions',
    'requiredPhysicalCheckboxOptions',
    'requiredAnxietyCheckboxOptions',
  ],
};

/** Returns the same object until a setting of the question or of one of its members changes. */
export function getValidators(question: QuestionItem): Validators | undefined {
  // The settings are compared by position, so their order must stay the same from call to call. A
  // member contributes its own validators, which are cached in the same way. If a nested question
  // gets new validators, each question above it therefore sees a changed setting and is rebuilt as
  // well.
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
/**
 * The key is the question object itself, so an entry can be freed together with its question.
 */
const built = new WeakMap<QuestionItem, Built>();

function buildValidators(question: QuestionItem): Validators | undefined {
  // The filter runs after the rules are assembled, so on a composite question its own config
  // removes `requiredEmail` for all members together. Without any rule left the result is
  // undefined, which `getErrors` and `combineSubvalidators` treat as an empty set.
  const rules = Object.entries(
    hasMembers(question) ? rulesOfMembers(question) : rulesOfType(question),
  ).filter(([key]) => key !== 'requiredEmail' || !isEmailOptional(question));
  return rules.length > 0 ? adaptedValidators(Object.fromEntries(rules)) : undefined;
}

/**
 * Only groups and composite questions have members. Items inside any other question are follow-up
 * questions with their own answers.
 */
function hasMembers({ type, item }: QuestionItem): boolean {
  return Boolean(item?.length) && (type === 'group' || type === 'question');
}

function isEmailOptional({ config }: QuestionItem): boolean {
  return Boolean(config?.['telecom-optional-email'] || config?.['telecom-omit-email']);
}

function rulesOfMembers(question: QuestionItem): Validators {
  // The rules are keyed by `linkId`, because the composite answer holds the answer of each member
  // under that key. Rules of the same name are merged: if two members have `required`, the result
  // has one `required` that fails when either answer is missing.
  const members = question.item?.map((member) => [member.linkId, getValidators(member)]) ?? [];
  const rules = Object.fromEntries(members);
  // In an optional repeating question, the "required…" rules skip an entry that is blank as a
  // whole but apply to one that has been begun. In a required question they apply to each entry,
  // and there must be at least one.
  return question.repeats
    ? combineRepeatingSubvalidators(rules, question.required, (entry) =>
        isBlankAnswer(question, entry),
      )
    : combineSubvalidators(rules);
}

function rulesOfType(question: QuestionItem): Validators {
  // Later spreads win, so a type's own `required` replaces the general one. For a checkbox,
  // `required` thus means that an option is checked, not merely that the answer exists.
  const rules: Validators = {
    ...(question.required && { required: typeValidators.required }),
    ...rulesByType[question.procedureType ?? question.inputType],
    ...(question.inputType === 'datePicker' && datePickerValidators(question.config)),
  };
  const isBlank = (answer: unknown) => isBlankAnswer(question, answer);
  // `repeating` treats the answer as a collection of entries and handles optional answers itself.
  // With `isCustomRepeating`, the rules get the whole answer instead, as `resourceList` expects.
  if (question.repeats && !question.isCustomRepeating) {
    return repeating(rules, question.required, isBlank);
  }
  if (question.required) return rules;

  const pick = (isKept: (key: string) => boolean) =>
    Object.fromEntries(Object.entries(rules).filter(([key]) => isKept(key)));
  // For an optional period, a start date without an end date breaks `requiredDate`, while a blank
  // period passes. An optional `dateTime` needs a date once begun, but no time. The lookup uses
  // `inputType` even if `procedureType` chose the rules; listed keys that those rules lack have no
  // effect.
  const onceBegun = requiredOnceBegun[question.inputType] ?? [];
  return {
    ...pick((key) => !asksForAnswer(key)),
    ...allowEmpty(
      pick((key) => onceBegun.includes(key)),
      isBlank,
    ),
  };
}

/** Returns the keys of the broken rules, and `unconfirmed` if the answer must be confirmed. */
export function getErrors(
  question: QuestionItem,
  value: unknown,
  metadata?: AnswerMetadata | null,
): Record<string, true> | null {
  // A group has no answer of its own. The questions inside it are checked separately.
  if (question.type === 'group') return null;

  // The rules get the whole answer, so for a composite question an error names the broken rule but
  // not the member.
  const broken = Object.entries(getValidators(question) ?? {})
    .filter(([, isValid]) => !isValid(value))
    .map(([key]) => key);
  if (question.isUnconfirmed(metadata)) broken.push('unconfirmed');
  return broken.length > 0 ? Object.fromEntries(broken.map((key) => [key, true])) : null;
}

/*
 * Finds the field that holds an answer in a response, and the one that holds the expected answer
 * in an `enableWhen` condition. Both exported functions go through `fieldsOf`, which first turns
 * the input type into an item type, and both return null if the table has no row for it.
 */
import type { RawEnableWhen, RawValues } from '@/fhir';
import { getQuestionnaireItemType } from './inputTypes';
import type { ItemType } from './itemTypes';

type ValueField = keyof RawValues;
/**
 * Taken from the keys of `RawEnableWhen`, so a misspelt field in the table does not compile.
 */
type AnswerField = Extract<keyof RawEnableWhen, `answer${string}`>;

/** By item type, the field for the answer in a response and in an `enableWhen` condition. */
const fields: Partial<Record<ItemType, readonly [ValueField, AnswerField | null]>> = {
  boolean: ['valueBoolean', 'answerBoolean'],
  decimal: ['valueDecimal', 'answerDecimal'],
  integer: ['valueInteger', 'answerInteger'],
  date: ['valueDate', 'answerDate'],
  dateTime: ['valueDateTime', 'answerDateTime'],
  period: ['valuePeriod', null],
  time: ['valueTime', 'answerTime'],
  string: ['valueString', 'answerString'],
  text: ['valueString', 'answerString'],
  url: ['valueUri', 'answerUri'],
  choice: ['valueCoding', 'answerCoding'],
  'open-choice': ['valueCoding', 'answerCoding'],
  reference: ['valueReference', 'answerReference'],
  quantity: ['valueQuantity', 'answerQuantity'],
};

function fieldsOf(type: string) {
  const itemType = getQuestionnaireItemType(type);
  return itemType ? fields[itemType] : undefined;
}

export function getQuestionnaireValueType(type: string): ValueField | null {
  return fieldsOf(type)?.[0] ?? null;
}

/**
 * Null also for the item type `period`, which has a value field but no answer field.
 */
export function getQuestionnaireAnswerType(type: string): AnswerField | null {
  return fieldsOf(type)?.[1] ?? null;
}

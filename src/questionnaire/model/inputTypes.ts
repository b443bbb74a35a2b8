/*
 * Joins FHIR's item types and the app's input controls into one set of input types, and maps an
 * input type back to the item type that is stored.
 */
import { type ItemControl, ItemControlTypes, isItemControl } from './itemControls';
import { type ItemType, isItemType, QuestionnaireItemTypes } from './itemTypes';

export type InputType = ItemType | ItemControl;

export const InputTypes = [
  ...Object.keys(QuestionnaireItemTypes),
  ...Object.keys(ItemControlTypes),
] as readonly InputType[];

export const MobileSupportedTypes: readonly InputType[] = [
  'unit',
  'display',
  'group',
  'boolean',
  'text',
  'radio',
  'checkbox',
  'painScale',
  'photo',
  'string',
  'date',
  'time',
  'phone',
  'choice',
  'slider',
  'duration',
  'yearMonthDay',
  'telecom',
  'name',
];

/** The item type under which an input type is stored. */
export function getQuestionnaireItemType(type: string): ItemType | null {
  // 'photo' gives 'attachment', 'text' gives itself, and an unknown name gives null.
  if (isItemControl(type)) return ItemControlTypes[type].fhir;
  return isItemType(type) ? type : null;
}

/*
 * Defines the input controls and the FHIR item type under which each is stored. The private table
 * is the single source: the `ItemControl` type, the lookup object and the type guard all derive
 * from it. A new control therefore needs just a new entry there, and `satisfies` rejects an entry
 * whose item type does not exist.
 */
import type { ItemType } from './itemTypes';

// Maps each input control to the `type` with which its questions are stored. An extension of the
// question holds the name of the control.
const storedTypes = {
  media: 'reference',
  linked: 'display',
  checkbox: 'choice',
  diagram: 'attachment',
  'open-checkbox': 'open-choice',
  'open-select': 'open-choice',
  'search-select': 'choice',
  language: 'open-choice',
  bloodPressure: 'quantity',
  temperature: 'quantity',
  procedure: 'question',
  frequency: 'quantity',
  duration: 'quantity',
  specialist: 'question',
  specialistWithType: 'question',
  year: 'date',
  yearMonth: 'date',
  yearMonthDay: 'date',
  radio: 'choice',
  medication: 'question',
  immunizationList: 'question',
  medicationSuggest: 'question',
  medicationList: 'question',
  unit: 'quantity',
  weight: 'quantity',
  height: 'quantity',
  BMI: 'quantity',
  phone: 'string',
  email: 'string',
  password: 'string',
  dose: 'quantity',
  slider: 'choice',
  numericSlider: 'integer',
  name: 'string',
  telecom: 'question',
  address: 'string',
  contact: 'question',
  phn: 'string',
  summary: 'display',
  painScale: 'choice',
  photo: 'attachment',
  postalCode: 'string',
  customDuration: 'quantity',
  rating: 'integer',
  durationCountdown: 'display',
  buttonizedCounter: 'quantity',
} as const satisfies Record<string, ItemType>;

export type ItemControl = keyof typeof storedTypes;

/**
 * The entry for 'photo' becomes { code: 'photo', fhir: 'attachment' }. `Object.fromEntries` loses
 * the literal keys, so the cast restores them.
 */
export const ItemControlTypes = Object.fromEntries(
  Object.entries(storedTypes).map(([code, fhir]) => [code, { code, fhir }]),
) as { [Code in ItemControl]: { code: Code; fhir: ItemType } };

export function isItemControl(type: string): type is ItemControl {
  // Checks own keys, because `in` would also accept inherited names such as 'constructor'.
  return Object.hasOwn(ItemControlTypes, type);
}

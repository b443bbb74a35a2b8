/** FHIR's item types for questionnaires, and the app's own type "period". */
export const QuestionnaireItemTypes = {
  group: item('group', 'Group', 'Questions that belong together'),
  display: item('display', 'Display', 'Text to read, without an answer'),
  question: item('question', 'Question', 'Question whose answer has several parts'),
  boolean: item('boolean', 'Boolean', 'Question answered with yes or no'),
  decimal: item('decimal', 'Decimal', 'Question answered with a number'),
  integer: item('integer', 'Integer', 'Question answered with a whole number'),
  date: item('date', 'Date', 'Question answered with a day, a month or a year'),
  dateTime: item('dateTime', 'Date Time', 'Question answered with a date and a time'),
  period: item('period', 'Period', 'Question with a start and end dateTime'),
  time: item('time', 'Time', 'Question answered with a time of day'),
  string: item('string', 'String', 'Question answered with a few words'),
  text: item('text', 'Text', 'Question answered with as much text as needed'),
  url: item('url', 'Url', 'Question answered with a web address'),
  choice: item('choice', 'Choice', 'Question answered with one of its options'),
  'open-choice': item('open-choice', 'Open Choice', 'Question with options that allows own ones'),
  attachment: item('attachment', 'Attachment', 'Question answered with a file or a picture'),
  reference: item('reference', 'Reference', 'Question answered with another record'),
  quantity: item('quantity', 'Quantity', 'Question answered with a number and its unit'),
};

/**
 * Derived from the keys above, so a new entry there also extends `InputType` and becomes a
 * permitted stored type for the input controls.
 */
export type ItemType = keyof typeof QuestionnaireItemTypes;

/**
 * A function declaration is hoisted, which lets the table above call it before this line; a const
 * arrow function would throw there. The type parameter keeps each code as a literal such as
 * 'group' instead of widening it to string.
 */
function item<Code extends string>(code: Code, display: string, definition: string) {
  return { code, display, definition };
}

/**
 * Narrows a string to `ItemType`. The `inputType` setter relies on it to refuse names that are
 * neither a control nor an item type.
 */
export function isItemType(type: string): type is ItemType {
  // Inherited names such as 'constructor' give false, which `in` would not ensure.
  return Object.hasOwn(QuestionnaireItemTypes, type);
}

/**
 * Widths of the label and the input in columns. If they add up to more than 12, the input is placed
 * below the label.
 */
export type ColumnSizes = readonly [label: number, input: number];

const fullWidthInputTypes: readonly string[] = [
  'procedure',
  'evchProcedure',
  'specialist',
  'medication',
  'medicationList',
  'immunizationList',
  'display',
  'group',
  'linked',
  'diagram',
  'slider',
  'numericSlider',
  'painScale',
  'durationCountdown',
  'buttonizedCounter',
  'BMI',
];

// A repeating question of these types has one input for all its answers, not a list of inputs.
const multiChoiceInputTypes: readonly string[] = [
  'open-select',
  'checkbox',
  'open-checkbox',
  'choice',
  'open-choice',
  'language',
];

type Question = { type?: string; text?: unknown; repeats?: boolean };

export function getColumnSizes({ type = '', text, repeats }: Question): ColumnSizes {
  const isWide =
    !text ||
    fullWidthInputTypes.includes(type) ||
    (repeats && !multiChoiceInputTypes.includes(type));
  return isWide ? [12, 12] : [6, 6];
}

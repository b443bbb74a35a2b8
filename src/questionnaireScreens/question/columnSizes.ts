/** Of label and input, out of 12 columns; together more than 12 stand one below the other. */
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

// One input takes all the choices, so they need no more room when they repeat.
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

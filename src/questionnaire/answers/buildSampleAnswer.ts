/*
 * Makes up answers for questions, either in FHIR or as the form holds them. `buildAnswer` looks
 * first for a fixed sample of the input type, then for members, and last at the item type. Members
 * are filled through `buildNonEmptyAnswer`, which leads back to `buildAnswer`, so nested questions
 * are answered from the inside out. Fixed samples and collected member values have the form's
 * shape and need `AnswerConverter.toFhir`, whereas answers by item type are written in FHIR
 * directly.
 */
import { Address, CODING_SYSTEM_RXNORM, type RawAnswer, type RawQuantity } from '@/fhir';
import type { QuestionItem } from '../model';
import { AnswerConverter } from './answerConverter';
import { membersOf } from './answerForm';
import { sampleDrawing, samplePhoto } from './samplePictures';

const photo = {
  data: samplePhoto,
  title: 'Photo.jpg',
  contentType: 'image/jpeg',
  creation: '2019-02-28T05:15:00-07:00',
  size: 1000,
};

/** By input type, the sample answer as the form holds it. */
const samples: ReadonlyMap<string, unknown> = new Map<string, unknown>([
  ['name', { given: 'First', middle: 'Middle', family: 'Last' }],
  ['phn', { code: 'EV', value: '9123947241' }],
  [
    'address',
    {
      text: Address.buildAddressText('123 Street Name', 'City', 'State', '90210', 'US'),
      line1: '123 Street Name',
      city: 'City',
      state: 'State',
      postalCode: '90210',
      country: 'US',
      use: 'home',
      type: 'physical',
    },
  ],
  ['postalCode', 'A1A 1A1'],
  ['email', 'someone@example.org'],
  ['phone', { use: 'mobile', value: '(416) 555-0199' }],
  [
    'medicationSuggest',
    {
      medicationCoding: {
        display: 'TYLENOL (Oral Pill) 500 mg Tab',
        code: '209459',
        system: CODING_SYSTEM_RXNORM,
      },
      strengthAndFormat: '500 mg Tab',
      patientInstruction: 'as needed',
    },
  ],
  [
    'diagram',
    {
      diagram: sampleDrawing,
      coordinates: [
        { x: 1, y: 4 },
        { x: 2, y: 5 },
        { x: 3, y: 6 },
      ],
    },
  ],
  ['photo', photo],
  ['bloodPressure', { systolic: 120, diastolic: 80 }],
]);

/** A plausible answer for previews, in FHIR. Null for groups and display items. */
export function buildSampleAnswer(question: QuestionItem): RawAnswer[] | null {
  const answer = buildAnswer(question);
  return answer && [answer];
}

/**
 * Gives the sample in the form's shape by converting it to FHIR and back, so it looks like an
 * answer that was loaded. The null of a group or display item is handed to the converter as it is.
 */
export function buildNonEmptyAnswer(question: QuestionItem): unknown {
  return AnswerConverter.allFromFhir(question, buildSampleAnswer(question));
}

function buildAnswer(question: QuestionItem): RawAnswer | null {
  const sample = samples.get(question.inputType);
  if (sample) return AnswerConverter.toFhir(question, sample);
  const members = membersOf(question);
  // Only a question without a member collection is answered by its item type. An empty collection
  // would still be converted, as `{}`.
  if (!members) return buildAnswerByItemType(question);
  const answers = [...members].map(([key, member]) => [key, buildNonEmptyAnswer(member)]);
  return AnswerConverter.toFhir(question, Object.fromEntries(answers));
}

function buildAnswerByItemType(question: QuestionItem): RawAnswer | null {
  const { type, inputType, options = [] } = question;
  // A pain scale counts as an integer whatever its item type, so its sample respects the slider's
  // limits.
  switch (inputType === 'painScale' ? 'integer' : type) {
    case 'group':
    case 'display':
      return null;
    case 'attachment':
      return { valueAttachment: photo };
    case 'boolean':
      return { valueBoolean: true };
    case 'choice':
    case 'open-choice':
      // Comes before the options, so a language question gets English even if it lists options of
      // its own.
      if (inputType === 'language') return { valueCoding: { code: 'en', display: 'English' } };
      return { valueCoding: options[0] ?? { code: 'example', display: 'Example' } };
    case 'date':
      return { valueDate: '2019-02-28' };
    case 'dateTime':
      return { valueDateTime: '2019-02-28T05:15:00-07:00' };
    case 'decimal':
      return { valueDecimal: 1.2 };
    case 'integer':
      return { valueInteger: firstStep(question) };
    case 'period':
      return {
        valuePeriod: { start: '2021-01-01T08:00:00-07:00', end: '2021-01-01T09:00:00-07:00' },
      };
    case 'quantity':
      return { valueQuantity: buildQuantity(question) };
    case 'reference':
      return { valueReference: { reference: 'Patient/123' } };
    case 'string':
    case 'text':
      return { valueString: 'hello' };
    case 'time':
      return { valueTime: '05:15:00' };
    case 'url':
      return { valueUri: 'https://example.org/' };
    default:
      // An item type without a case fails loudly here, while null is kept for items that take no
      // answer.
      throw new Error(`unsupported question type=${type} inputType=${inputType}`);
  }
}

/**
 * One step above the minimum, but not above the maximum. Minimum 0, step 5 and maximum 3 give 3;
 * without any slider settings the result is 1.
 */
function firstStep({ numericSliderMin, numericSliderStep, numericSliderMax }: QuestionItem) {
  const number = (numericSliderMin ?? 0) + (numericSliderStep ?? 1);
  return Math.min(number, numericSliderMax ?? number);
}

/**
 * The unit is compared with the `code` of the question's options, so it must be spelled exactly
 * like them.
 */
const quantities: Partial<Record<string, readonly [value: number, unit: string]>> = {
  temperature: [37, 'C'],
  height: [170, 'cm'],
  weight: [70, 'kg'],
  frequency: [1, 'perHr'],
  duration: [1, 'week'],
  customDuration: [1, 'week'],
  buttonizedCounter: [3, 'Hiccups'],
};

/**
 * Uses the usual unit of the sample value if the question offers that unit, or else another one.
 */
function buildQuantity({ inputType, options = [], unit }: QuestionItem): RawQuantity {
  const [value, usual] = quantities[inputType] ?? [3.1, 'ml'];
  // With options `g` and `kg`, a weight gets `kg` although `g` comes first. The question's own
  // `unit` counts only if there are no options.
  const offered = options.find(({ code }) => code === usual) ?? options[0] ?? unit;
  return { value, unit: offered?.code ?? usual };
}

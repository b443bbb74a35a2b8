/*
 * Builds small questionnaires as plain data when the module loads, with the helpers from `items`.
 * `testPlan` turns each entry into an action: the key becomes both the action id and the family,
 * `title` is split off, and what remains is passed on as the questionnaire. The fever, temperature
 * and feeling questions are defined once and placed in several entries, so their sync ids agree
 * and an answer given in one can prefill another. Those entries hold the same objects, so a
 * variant has to be a spread copy, as in `wizard`, and not a change in place.
 */
import {
  DATE_RANGE_EXT_URL,
  HELPTEXT_MODAL_EXT_URL,
  type HelpTextModal,
  PRESENTATION_MODE_EXT_URL,
  type RawExtension,
  type RawQuestionnaireItem,
} from '@/fhir';
import { selfCheckConstants } from '../../appConstants';
import {
  confirmAfter,
  control,
  exclusiveOption,
  introPage,
  notice,
  options,
  page,
  question,
  shortText,
} from './items';

/**
 * `testPlan` takes `title` out for the action and passes the other fields on untouched, so a field
 * added here ends up in the questionnaire itself.
 */
type TestQuestionnaire = {
  title: string;
  item: RawQuestionnaireItem[];
  /**
   * Left out by entries that set no presentation mode, such as `paged` and `lists`.
   */
  extension?: RawExtension[];
};

/**
 * The mode applies to a whole questionnaire, so this belongs in the `extension` list of an entry
 * and not in that of a question.
 */
const presentation = (mode: string): RawExtension => ({
  url: PRESENTATION_MODE_EXT_URL,
  valueString: mode,
});

/**
 * The `url` is the key that ties this text to its link: `wizard` writes `[fever](modal/fever)` in
 * the question and carries this object in its own extensions. Change the two together, or the link
 * no longer names this modal. The sections meet at 38 °C, and exactly 38 counts as high.
 */
const feverHelp: HelpTextModal = {
  url: 'modal/fever',
  title: 'Fever',
  sections: [
    {
      type: 'twoColumn',
      label: 'High',
      labelTextColour: '#fff',
      labelBackgroundColour: '#b00',
      content: '38 °C or more',
    },
    {
      type: 'twoColumn',
      label: 'Normal',
      labelTextColour: '#fff',
      labelBackgroundColour: '#060',
      content: 'Below 38 °C',
    },
  ],
};

const required = { required: true };
/**
 * The link id is used in three ways: as the default sync id, as the target of `onlyWithFever`, and
 * in the rule of the `isolate` test module. Renaming it means changing all of them.
 */
const fever = question('fever', 'boolean', 'Do you have a fever?', required);
/**
 * The condition names a link id, so it needs a questionnaire that also contains `fever`. That is
 * why `inputs`, which has no such question, asks for the temperature with a separate,
 * unconditional question called `measured`.
 */
const onlyWithFever = { enableWhen: [{ question: 'fever', answerBoolean: true }] };
/**
 * Optional here. `wizard` places a copy with `required: true`, which keeps the link id, the sync
 * id and the condition on `fever`.
 */
const temperature = question('temperature', 'quantity', 'What is your temperature?', {
  ...onlyWithFever,
  extension: [control('temperature')],
});
/**
 * The keys become the stored codes and the values the labels, in the order written: the first
 * option is `{ valueCoding: { code: 'well', display: 'Well' } }`.
 */
const feeling = question('feeling', 'choice', 'How do you feel today?', {
  ...required,
  extension: [control('radio')],
  option: options({ well: 'Well', tired: 'Tired', ill: 'Ill' }),
});

/** Questionnaires by the id of their action, one for each way to present or answer questions. */
export const testQuestionnaires: Record<string, TestQuestionnaire> = {
  paged: {
    title: 'Daily check-in',
    item: [
      page('symptoms', 'Symptoms', [fever, temperature, feeling]),
      page('contacts', 'People around you', [
        question('contact', 'boolean', 'Have you been near somebody who is ill?', required),
        question('notes', 'text', 'Is there anything else that we should know?'),
      ]),
    ],
  },

  'single-page': {
    title: 'Before your appointment',
    extension: [presentation('singlePage')],
    item: [
      page('today', 'Today', [fever, temperature]),
      page('reaching-you', 'How we reach you', [
        question('postal-code', 'string', 'What is your postal code?', {
          ...required,
          extension: [control('postalCode')],
        }),
        question('health-card', 'string', 'What is your health card number?', {
          extension: [control('phn')],
        }),
      ]),
    ],
  },

  inputs: {
    title: 'Symptom diary',
    extension: [presentation('wizard')],
    item: [
      page('diary', 'Diary', [
        question('symptoms', 'choice', 'Which symptoms do you have?', {
          extension: [control('checkbox')],
          option: [...options({ fever: 'Fever', cough: 'Cough' }), exclusiveOption('none', 'None')],
        }),
        question('measured', 'quantity', 'What is your temperature?', {
          extension: [control('temperature')],
        }),
        question('pills', 'integer', 'How many pills did you take?'),
        question('first-day', 'date', 'When did it begin?', {
          extension: [{ url: DATE_RANGE_EXT_URL, valueString: 'pastonly' }],
        }),
        question('workplace', 'choice', 'Where do you work?', {
          options: { reference: 'ValueSet/workplaces' },
        }),
        page('home', 'At home', [question('people', 'string', 'Who lives with you?', required)]),
      ]),
    ],
  },

  wizard: {
    title: 'Symptom check',
    extension: [presentation('wizard'), { url: HELPTEXT_MODAL_EXT_URL, valueObject: feverHelp }],
    item: [
      introPage('welcome', 'Welcome', [
        notice('welcome-text', 'These questions take about two minutes.'),
      ]),
      page('start', 'Fever', [{ ...fever, text: 'Do you have a [fever](modal/fever)?' }]),
      page('fever-details', 'Your fever', [{ ...temperature, required: true }]),
      page('end', 'Today', [feeling]),
    ],
  },

  lists: {
    title: 'Medication and visitors',
    item: [
      page('medications', 'Medication', [
        question('medication', 'question', 'Which medication do you take?', {
          repeats: true,
          extension: [control('medication'), shortText('Medication')],
          option: options({ paracetamol: 'Paracetamol', ibuprofen: 'Ibuprofen' }),
        }),
        question('allergies', 'string', 'What are you allergic to?', {
          repeats: true,
          extension: [shortText('Allergy')],
        }),
      ]),
      page('visitors', 'Visitors', [
        question('visitor', 'question', 'Who has visited you this week?', {
          repeats: true,
          extension: [shortText('Visitor')],
          item: [
            { linkId: 'visitor-name', type: 'string', text: 'Name' },
            { linkId: 'visitor-phone', type: 'string', text: 'Phone number' },
          ],
        }),
      ]),
    ],
  },

  [selfCheckConstants.FACT_PREFILL_ACTION_ID]: {
    title: 'Health profile',
    item: [
      page('profile', 'Your health', [
        question('smoker', 'boolean', 'Do you smoke?', {
          ...required,
          extension: [confirmAfter(1, 'days')],
        }),
        question('height', 'string', 'How tall are you?', { extension: [confirmAfter(1, 'days')] }),
        question('condition', 'text', 'Do you live with an illness?'),
      ]),
    ],
  },
};

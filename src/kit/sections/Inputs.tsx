/*
 * Shows the general form inputs twice from one list of questions: first open with validation on,
 * then disabled. No sample answers are passed, so the second form shows the inputs in their
 * disabled state without initial values. The option lists and the nested question are shared
 * constants, used by several questions or by both forms.
 */
import { CODING_OPTION_HELP_TEXT_EXT_URL, OPTION_EXCLUSIVE_EXT_URL } from '@/fhir';
import { QuestionItem } from '@/questionnaire/model';
import { BodyText, Heading2 } from '@/ui';
import { type Question, QuestionForm } from '../QuestionForm';

/**
 * The three options differ on purpose in what they carry: `fever` is plain, `cough` has a help
 * text in Markdown and `none` has the exclusive flag. The list goes to single-choice and
 * multiple-choice types alike, so a change here shows in many inputs.
 */
const symptoms = [
  { code: 'fever', display: 'Fever' },
  {
    code: 'cough',
    display: 'Cough',
    extension: [
      { url: CODING_OPTION_HELP_TEXT_EXT_URL, valueString: 'A **new** cough, or worse.' },
    ],
  },
  {
    code: 'none',
    display: 'None of these',
    extension: [{ url: OPTION_EXCLUSIVE_EXT_URL, valueBoolean: true }],
  },
];

/**
 * Each name becomes its own code, so `Estreport` turns into `{ code: 'Estreport', display:
 * 'Estreport' }` and the names must not repeat. With twelve entries this list shows the `choice`
 * type with far more options than the three symptoms do.
 */
const towns = [
  'Estreport',
  'Quellwood',
  'Carnwell',
  'Harbour Bay',
  'Northgate',
  'Old Mill',
  'Pinewood',
  'Queenshead',
  'Riverton',
  'Saltmarsh',
  'Tidewater',
  'Westhaven',
].map((display) => ({ code: display, display }));

/**
 * A question with two child items, handed over whole through the `question` property. Both forms
 * receive this same instance.
 */
const pet = new QuestionItem({
  linkId: 'pet',
  type: 'question',
  item: [
    { linkId: 'kind', type: 'string', text: 'Kind of animal' },
    { linkId: 'age', type: 'integer', text: 'Age in years' },
  ],
});

/**
 * `QuestionForm` uses the text as React key, so no two texts may be equal. It binds by position:
 * `Your name` is `.question0` and `Your pet` is `.question26`. Some types appear more than once
 * with other settings; the `choice` type, for example, comes with and without `repeats`, and with
 * short and long options.
 */
const questions: Question[] = [
  { text: 'Your name', type: 'string', helpText: 'As on your health card.' },
  { text: 'What happened?', type: 'text', maxLength: 300, vertical: true },
  { text: 'Your email', type: 'email' },
  { text: 'Your password', type: 'password' },
  { text: 'Your website', type: 'url' },
  { text: 'Your postal code', type: 'postalCode' },
  { text: 'How many people live with you?', type: 'integer', unit: { display: 'people' } },
  { text: 'Do you have a fever?', type: 'boolean' },
  { text: 'Which is the worst?', type: 'radio', options: symptoms },
  { text: 'Which symptoms do you have?', type: 'open-checkbox', options: symptoms },
  { text: 'Which do you still have?', type: 'checkbox', options: symptoms },
  { text: 'Which did your child have?', type: 'open-choice', options: symptoms },
  { text: 'Which worries you most?', type: 'open-select', options: symptoms },
  { text: 'Which came first?', type: 'choice', options: symptoms },
  { text: 'Which came later?', type: 'choice', options: symptoms, repeats: true },
  { text: 'Where do you live?', type: 'choice', options: towns },
  { text: 'Which languages do you speak?', type: 'language', repeats: true },
  { text: 'Which symptoms shall show?', type: 'checkbox-select', options: symptoms },
  { text: 'Where were you born?', type: 'search-select', options: towns },
  { text: 'Where is your pharmacy?', type: 'async-select', options: towns },
  { text: 'How many times did you wake up?', type: 'buttonizedCounter' },
  { text: 'How likely is it, in per cent?', type: 'numericSlider', numericSliderStep: 10 },
  { text: 'How much does it hurt?', type: 'painScale' },
  { text: 'Which symptom is the newest?', type: 'slider', options: symptoms },
  { text: 'Which face is yours?', type: 'sfps' },
  { text: 'How was your visit?', type: 'rating' },
  { text: 'Your pet', type: 'question', question: pet },
  { text: 'Your legal name', type: 'name' },
  { text: 'The number of your clinic', type: 'phone' },
  { text: 'How can we reach you?', type: 'telecom' },
  { text: 'Your home', type: 'address', config: { country: { allowedCountries: ['VM', 'US'] } } },
  { text: 'Your next of kin', type: 'contact', config: { 'contact-role': 'N' } },
  { text: 'Your health card', type: 'phn' },
  { text: 'Your last operation', type: 'procedure' },
  { text: 'Your family doctor', type: 'specialist' },
  { text: 'Your specialist', type: 'specialistWithType' },
];

export default function Inputs() {
  return (
    <section>
      <Heading2 text="Form inputs" />
      <QuestionForm name="kit-inputs" questions={questions} showValidation />
      <BodyText text="After the answers were sent" />
      <QuestionForm name="kit-sent-inputs" questions={questions} disabled />
    </section>
  );
}

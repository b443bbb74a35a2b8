/*
 * Builds one page of scales and counters: sliders, pain scales, a rating and a button counter.
 * Choices reach a question as `option` entries, while ranges, labels and units reach it as
 * extensions. `painOptions` is made once on load, because it needs no translation; the texts are
 * made on each call, with the `say` passed in.
 */
import {
  ITEM_CONFIG_EXT_URL,
  MAX_VALUE_EXT_URL,
  MAX_VALUE_LABEL_EXT_URL,
  MIN_VALUE_EXT_URL,
  MIN_VALUE_LABEL_EXT_URL,
  MODEL_URL_BASE,
  type RawQuestionnaireItem,
  UNIT_EXT_URL,
} from '@/fhir';
import { controlQuestion, options, page } from '../questionnaires/items';
import type { Say } from '../selfCheck/say';

/**
 * The index of each entry is its score, so a length of 11 gives 0 to 10 with both ends included.
 * Codes are strings: the last entry has code "10", not the number 10.
 */
const painOptions = Array.from({ length: 11 }, (_, score) => ({
  valueCoding: {
    system: `${MODEL_URL_BASE}/fhir/system/painscale`,
    code: String(score),
    display: String(score),
  },
}));

/**
 * The `slider` input appears twice with different choices: eleven scores for `pain-now` and four
 * worded steps for `worry`, in the order they are listed. `numericSlider` has no choices but a
 * range, here the whole numbers 1 to 5 with a label at each end. The coffee unit uses one `cups`
 * text as both code and display, so the two can't drift apart.
 */
export function scalePages(say: Say): RawQuestionnaireItem[] {
  const cups = say('cup(s)', 'tasse(s)');
  return [
    page('well-being', say('Pain and well-being', 'Douleur et bien-être'), [
      controlQuestion(
        'pain-now',
        'slider',
        say('How much pain do you have now?', 'Quelle est votre douleur en ce moment?'),
        { option: painOptions },
      ),
      controlQuestion(
        'pain-worst',
        'painScale',
        say(
          'What was your worst pain this week?',
          'Quelle a été votre pire douleur cette semaine?',
        ),
      ),
      controlQuestion(
        'child-pain',
        'sfps',
        say(
          'Which face shows how much your child hurts?',
          'Quel visage montre la douleur de votre enfant?',
        ),
      ),
      controlQuestion(
        'energy',
        'numericSlider',
        say('How much energy do you have?', 'Quel est votre niveau d’énergie?'),
        {
          extension: [
            { url: MIN_VALUE_EXT_URL, valueInteger: 1 },
            { url: MAX_VALUE_EXT_URL, valueInteger: 5 },
            { url: MIN_VALUE_LABEL_EXT_URL, valueString: say('None', 'Aucune') },
            { url: MAX_VALUE_LABEL_EXT_URL, valueString: say('Plenty', 'Beaucoup') },
          ],
        },
      ),
      controlQuestion(
        'worry',
        'slider',
        say('How often do you feel worried?', 'À quelle fréquence êtes-vous inquiet?'),
        {
          option: options({
            never: say('Never', 'Jamais'),
            sometimes: say('Sometimes', 'Parfois'),
            often: say('Often', 'Souvent'),
            always: say('Always', 'Toujours'),
          }),
        },
      ),
      controlQuestion(
        'sleep-quality',
        'rating',
        say('How was your sleep?', 'Comment était votre sommeil?'),
      ),
      controlQuestion(
        'coffee',
        'buttonizedCounter',
        say('How much coffee did you drink today?', 'Combien de café avez-vous bu aujourd’hui?'),
        {
          extension: [
            { url: UNIT_EXT_URL, valueCoding: { code: cups, display: cups } },
            { url: ITEM_CONFIG_EXT_URL, valueObject: { 'increment-button-colour': '#D1EDFF' } },
          ],
        },
      ),
    ]),
  ];
}

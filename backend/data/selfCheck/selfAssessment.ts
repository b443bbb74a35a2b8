/*
 * Builds the pages of the self-assessment in the language that `say` returns. The emergency
 * question comes first, and its answer controls every other page through `laterPage`. The link ids
 * and answer codes set here are what the rules in `selfAssessmentModules` look up, so both sides
 * have to change together. An id renamed only here would leave its rule without an answer to find,
 * and the rule would stay false instead of failing.
 */
import type { RawQuestionnaireItem } from '@/fhir';
import { selfCheckConstants } from '../../appConstants';
import { control, notice, page, question } from '../questionnaires/items';
import { severity } from './choices';
import { personQuestions } from './personQuestions';
import type { Say } from './say';

/**
 * Spread together with `severity(say)` for the choice questions, because those need further
 * options in the same object. In such a spread the later keys win.
 */
const required = { required: true };

/**
 * A page that is shown only if the question about emergency signs was answered with "no", so that
 * nobody who needs an ambulance reads on.
 */
const laterPage = (linkId: string, title: string, items: RawQuestionnaireItem[]) =>
  page(linkId, title, items, {
    enableWhen: [{ question: 'emergency-signs', answerBoolean: false }],
  });

/**
 * The answer type has to fit the rule that reads it: `isYes` goes with the boolean questions,
 * `isOneOf` with the codes of the choice questions. For example, "mild" for `cough` is in
 * `anySeverity` and leads to the advice to get tested, while "severe" also matches the rule to
 * call today, which takes precedence. The postal code is the one question written out here that is
 * not required. A yes to `emergency-signs` keeps all later pages hidden, so the emergency rule
 * must work from that single answer, and the rules for the other pages must cope with having none.
 */
export const selfAssessment = (say: Say): RawQuestionnaireItem[] => [
  page('emergency', say('First, is this an emergency?', 'D’abord, est-ce une urgence?'), [
    notice(
      'emergency-signs-list',
      say(
        `These signs need help right away:

- Struggling for every breath, or able to speak only single words
- Severe pain or pressure in the chest
- Feeling confused, or being very hard to wake up
- Fainting`,
        `Ces signes exigent une aide immédiate :

- Respirer avec beaucoup de mal, ou ne pouvoir dire qu’un mot à la fois
- Douleur ou pression intense à la poitrine
- Confusion, ou grande difficulté à rester en éveil
- Évanouissement`,
      ),
    ),
    question(
      'emergency-signs',
      'boolean',
      say(
        'Do you have any of these signs right now?',
        'Avez-vous l’un de ces signes en ce moment?',
      ),
      required,
    ),
  ]),

  laterPage('person', say('About you', 'À propos de vous'), [
    ...personQuestions(say),
    question(
      'home-postal-code',
      'string',
      say(
        'What is your postal code? You may leave this out.',
        'Quel est votre code postal? Cette réponse est facultative.',
      ),
      {
        syncId: selfCheckConstants.POSTAL_CODE_SYNC_CODE,
        extension: [control('postalCode')],
      },
    ),
  ]),

  laterPage('symptoms', say('Your symptoms', 'Vos symptômes'), [
    notice(
      'symptoms-hint',
      say(
        'How strong are your symptoms? Count only what is new or worse than usual for you.',
        'Quelle est l’intensité de vos symptômes? Ne tenez compte que de ce qui est nouveau ou pire que d’habitude.',
      ),
    ),
    question(
      'fever',
      'boolean',
      say('Do you have a fever or chills?', 'Avez-vous de la fièvre ou des frissons?'),
      required,
    ),
    question('cough', 'choice', say('Cough', 'Toux'), { ...required, ...severity(say) }),
    question('short-of-breath', 'choice', say('Shortness of breath', 'Essoufflement'), {
      ...required,
      ...severity(say),
    }),
    question(
      'smell-or-taste',
      'boolean',
      say('Have you lost your sense of smell or taste?', 'Avez-vous perdu l’odorat ou le goût?'),
      required,
    ),
    question(
      'throat-or-nose',
      'choice',
      say('Sore throat, or a runny or stuffy nose', 'Mal de gorge, nez qui coule ou congestionné'),
      { ...required, ...severity(say) },
    ),
    question(
      'aches-or-tiredness',
      'choice',
      say('Headache, muscle aches or tiredness', 'Maux de tête, douleurs musculaires ou fatigue'),
      { ...required, ...severity(say) },
    ),
    question(
      'stomach',
      'boolean',
      say(
        'Do you have nausea, vomiting or diarrhea?',
        'Avez-vous des nausées, des vomissements ou de la diarrhée?',
      ),
      required,
    ),
  ]),

  laterPage('last-two-weeks', say('Contacts and travel', 'Contacts et voyages'), [
    question(
      'close-contact',
      'boolean',
      say(
        'In the last 14 days, have you been in close contact with someone who has COVID-19?',
        'Au cours des 14 derniers jours, avez-vous été en contact étroit avec une personne qui a la COVID-19?',
      ),
      required,
    ),
    question(
      'travel',
      'boolean',
      say(
        'In the last 14 days, have you been outside Velmora?',
        'Au cours des 14 derniers jours, avez-vous séjourné à l’extérieur de Velmora?',
      ),
      required,
    ),
  ]),
];

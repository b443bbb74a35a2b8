/*
 * Builds three pages of a health questionnaire, on everyday life, the last illness and
 * measurements. Plain answer types such as `boolean` or `date` go through `question`, while
 * `controlQuestion` takes the name of a special control, such as `postalCode` or `bloodPressure`.
 * Each label is given to `say` in English and then in French, and the result becomes the text of
 * the item. The pages share one list of symptoms and otherwise stand alone.
 */
import {
  HEIGHT_QUESTION_LINK_ID,
  type RawQuestionnaireItem,
  UNIT_EXT_URL,
  WEIGHT_QUESTION_LINK_ID,
} from '@/fhir';
import {
  controlQuestion,
  exclusiveOption,
  notice,
  options,
  page,
  pastOnly,
  question,
} from '../questionnaires/items';
import type { Say } from '../selfCheck/say';

/**
 * No question here sets `required` itself, in keeping with the notice on the first page that lets
 * people skip what does not apply. A link id must be unique within its questionnaire, so a new
 * question needs an id that is not used on another page either. Height and weight take theirs from
 * constants in `@/fhir`, so that code using the same constants finds the right answers; a literal
 * in their place could drift apart from it.
 */
export function basicPages(say: Say): RawQuestionnaireItem[] {
  // Three questions on the illness page offer this list, so a symptom added here appears in all of
  // them with the same key. The first question spreads it into a new array and adds the exclusive
  // `none`. Pushing `none` onto this array instead would also offer it as the worst symptom and as
  // a lasting one. Those two questions receive this very array, not a copy, so it must not be
  // changed after it is built.
  const symptoms = options({
    fever: say('Fever', 'Fièvre'),
    cough: say('Cough', 'Toux'),
    headache: say('Headache', 'Mal de tête'),
  });
  // Choices come in two forms: `option` lists them inline, while `options` on the workplace
  // question refers to a value set by name. The pet question holds two raw child items, which need
  // their own `linkId`, `type` and `text` because no helper builds them. `pastOnly` goes to the
  // two questions whose answer includes a date; the worst time is only a time of day, which is
  // neither past nor future. The unit `mL` skips `say` because the symbol is the same in both
  // languages. For exercise, the options are the periods to count by, per week or per month.
  return [
    page('everyday', say('Everyday life', 'Vie quotidienne'), [
      notice(
        'everyday-note',
        say(
          'Skip any question that does not apply to you.',
          'Passez les questions qui ne vous concernent pas.',
        ),
      ),
      question('occupation', 'string', say('What is your occupation?', 'Quel est votre métier?')),
      question(
        'employer-site',
        'url',
        say('What is your employer’s website?', 'Quel est le site Web de votre employeur?'),
      ),
      question('workplace', 'choice', say('Where do you work?', 'Où travaillez-vous?'), {
        options: { reference: 'ValueSet/workplaces' },
      }),
      controlQuestion(
        'work-postal-code',
        'postalCode',
        say('What is the postal code there?', 'Quel en est le code postal?'),
      ),
      controlQuestion(
        'work-email',
        'email',
        say('What is your email at work?', 'Quel est votre courriel au travail?'),
      ),
      controlQuestion(
        'languages',
        'language',
        say('Which languages do you speak?', 'Quelles langues parlez-vous?'),
        { repeats: true },
      ),
      question(
        'household-size',
        'integer',
        say('How many people live with you?', 'Combien de personnes vivent avec vous?'),
      ),
      question(
        'sleep',
        'decimal',
        say('How many hours do you sleep?', 'Combien d’heures dormez-vous?'),
      ),
      controlQuestion(
        'transport',
        'open-select',
        say('How do you get around?', 'Comment vous déplacez-vous?'),
        {
          option: options({
            foot: say('On foot', 'À pied'),
            bus: say('By bus', 'En autobus'),
            car: say('By car', 'En voiture'),
          }),
        },
      ),
      question(
        'pet',
        'question',
        say('Your pet, if you have one', 'Votre animal, si vous en avez un'),
        {
          item: [
            { linkId: 'pet-kind', type: 'string', text: say('Kind of animal', 'Espèce') },
            { linkId: 'pet-age', type: 'integer', text: say('Age in years', 'Âge en années') },
          ],
        },
      ),
    ]),
    page('last-illness', say('Your last illness', 'Votre dernière maladie'), [
      question(
        'was-ill',
        'boolean',
        say('Have you been ill this year?', 'Avez-vous été malade cette année?'),
      ),
      controlQuestion(
        'past-symptoms',
        'checkbox',
        say('Which symptoms did you have?', 'Quels symptômes avez-vous eus?'),
        {
          option: [
            ...symptoms,
            exclusiveOption('none', say('None of these', 'Aucun de ces symptômes')),
          ],
        },
      ),
      controlQuestion(
        'worst-symptom',
        'radio',
        say('Which was the worst?', 'Lequel était le pire?'),
        { option: symptoms },
      ),
      controlQuestion(
        'lasting-symptoms',
        'checkbox-select',
        say('Which have lasted?', 'Lesquels ont persisté?'),
        { type: 'choice', option: symptoms },
      ),
      controlQuestion(
        'remedies',
        'open-checkbox',
        say('What helped?', 'Qu’est-ce qui vous a soulagé?'),
        {
          option: options({ rest: say('Rest', 'Le repos'), fluids: say('Fluids', 'Les liquides') }),
        },
      ),
      question(
        'illness-start',
        'date',
        say('When did it begin?', 'Quand a-t-elle commencé?'),
        pastOnly,
      ),
      question(
        'last-fever',
        'dateTime',
        say(
          'When did you last have a fever?',
          'Quand avez-vous eu de la fièvre pour la dernière fois?',
        ),
        pastOnly,
      ),
      question(
        'worst-time',
        'time',
        say(
          'At what time of day did you feel worst?',
          'À quelle heure vous sentiez-vous le plus mal?',
        ),
      ),
      controlQuestion(
        'illness-length',
        'duration',
        say('How long did it last?', 'Combien de temps a-t-elle duré?'),
      ),
      question(
        'illness-notes',
        'text',
        say('Is there anything else to tell?', 'Avez-vous autre chose à signaler?'),
      ),
    ]),
    page('measurements', say('Measurements', 'Mesures'), [
      controlQuestion(
        HEIGHT_QUESTION_LINK_ID,
        'height',
        say('How tall are you?', 'Quelle est votre taille?'),
      ),
      controlQuestion(
        WEIGHT_QUESTION_LINK_ID,
        'weight',
        say('How much do you weigh?', 'Quel est votre poids?'),
      ),
      controlQuestion('bmi', 'BMI', say('Body mass index', 'Indice de masse corporelle')),
      controlQuestion(
        'blood-pressure',
        'bloodPressure',
        say(
          'What was your last blood pressure?',
          'Quelle était votre dernière pression artérielle?',
        ),
      ),
      controlQuestion(
        'body-temperature',
        'temperature',
        say('What is your temperature?', 'Quelle est votre température?'),
      ),
      controlQuestion(
        'water',
        'unit',
        say('How much water do you drink a day?', 'Combien d’eau buvez-vous par jour?'),
        { extension: [{ url: UNIT_EXT_URL, valueCoding: { code: 'mL', display: 'mL' } }] },
      ),
      question(
        'steps',
        'quantity',
        say('How many steps do you take a day?', 'Combien de pas faites-vous par jour?'),
      ),
      controlQuestion(
        'painkiller-dose',
        'dose',
        say('What dose of painkiller do you take?', 'Quelle dose d’analgésique prenez-vous?'),
      ),
      controlQuestion(
        'painkiller-frequency',
        'frequency',
        say('How often?', 'À quelle fréquence?'),
      ),
      controlQuestion(
        'exercise',
        'customDuration',
        say('How often do you exercise?', 'À quelle fréquence faites-vous de l’exercice?'),
        {
          option: options({
            week: say('per week', 'par semaine'),
            month: say('per month', 'par mois'),
          }),
        },
      ),
    ]),
  ];
}

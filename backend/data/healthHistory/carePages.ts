/*
 * Builds four pages of a health questionnaire: the personal record, past care, a call from the
 * clinic and a timed rest. Most questions differ only in the control they name, and a few adjust
 * it through extensions. The questions of the last page depend on each other: the countdown names
 * the other two by link id, one for the length of the rest and one for the time elapsed.
 */
import {
  HIDDEN_QUESTION_EXT_URL,
  ITEM_CONFIG_EXT_URL,
  LINKED_DURATION_EXT_URL,
  LINKED_ELAPSED_TIME_EXT_URL,
  type RawQuestionnaireItem,
} from '@/fhir';
import { controlQuestion, options, page, pastOnly } from '../questionnaires/items';
import type { Say } from '../selfCheck/say';

/**
 * Wraps settings as the options of a question: `config({ procedureType: 'evch' })` gives one
 * extension whose `valueObject` is that object. A question that needs a second extension must join
 * the arrays, since spreading two objects with `extension` keeps only the last.
 */
const config = (valueObject: Record<string, unknown>) => ({
  extension: [{ url: ITEM_CONFIG_EXT_URL, valueObject }],
});
/**
 * Both durations of the rest page use this single unit, so the chosen length and the time rested
 * are in the same unit. The label skips `say` because the word is the same in English and French.
 */
const minutes = options({ minutes: 'minutes' });

export function carePages(say: Say): RawQuestionnaireItem[] {
  // The ids `rest-length` and `rested` appear again as plain strings in the extensions of the
  // countdown. The compiler does not compare them, so rename both places together. `rested` is
  // hidden but has to stay, as the countdown refers to it. In the address settings, the default
  // country must remain one of the allowed countries.
  return [
    page('record', say('For your record', 'Pour votre dossier'), [
      controlQuestion(
        'birth-date',
        'yearMonthDay',
        say('When were you born?', 'Quelle est votre date de naissance?'),
        pastOnly,
      ),
      controlQuestion(
        'health-card',
        'phn',
        say('Which health card do you have?', 'Quelle carte santé avez-vous?'),
      ),
      controlQuestion(
        'home-address',
        'address',
        say('Where do you live?', 'Où habitez-vous?'),
        config({
          'address-use': 'home',
          country: { defaultValue: 'VM', allowedCountries: ['VM', 'US'] },
        }),
      ),
      controlQuestion('moved-in', 'year', say('Since which year?', 'Depuis quelle année?')),
      controlQuestion(
        'emergency-contact',
        'contact',
        say('Whom should we call in an emergency?', 'Qui devons-nous appeler en cas d’urgence?'),
        config({ 'contact-role': 'C', 'telecom-omit-email': true }),
      ),
    ]),
    page('past-care', say('Past care', 'Soins reçus'), [
      controlQuestion(
        'last-checkup',
        'yearMonth',
        say('When was your last check-up?', 'À quand remonte votre dernier bilan de santé?'),
        pastOnly,
      ),
      controlQuestion(
        'hospital-stay',
        'period',
        say('When were you last in hospital?', 'Quand a eu lieu votre dernière hospitalisation?'),
      ),
      controlQuestion(
        'operations',
        'procedure',
        say('Which operations have you had?', 'Quelles opérations avez-vous subies?'),
        { repeats: true },
      ),
      controlQuestion(
        'child-operation',
        'procedure',
        say('Has your child had an operation?', 'Votre enfant a-t-il subi une opération?'),
        config({ procedureType: 'evch' }),
      ),
      controlQuestion(
        'family-doctor',
        'specialist',
        say('Who is your family doctor?', 'Qui est votre médecin de famille?'),
      ),
      controlQuestion(
        'other-specialist',
        'specialistWithType',
        say('Do you see a specialist?', 'Consultez-vous un spécialiste?'),
      ),
    ]),
    page('call-back', say('A call from the clinic', 'Un appel de la clinique'), [
      controlQuestion(
        'call-day',
        'datePicker',
        say('On which day may we call?', 'Quel jour pouvons-nous appeler?'),
      ),
      controlQuestion('call-time', 'timePicker', say('At what time?', 'À quelle heure?')),
      controlQuestion(
        'call-word',
        'password',
        say(
          'Choose a word by which you will know that it is us.',
          'Choisissez un mot qui vous permettra de nous reconnaître.',
        ),
      ),
    ]),
    page('rest', say('A moment of rest', 'Un moment de repos'), [
      controlQuestion(
        'rest-length',
        'duration',
        say(
          'How long will you rest before you take your pulse?',
          'Combien de temps vous reposerez-vous avant de prendre votre pouls?',
        ),
        { option: minutes },
      ),
      controlQuestion('rest-countdown', 'durationCountdown', say('Time left', 'Temps restant'), {
        extension: [
          { url: LINKED_DURATION_EXT_URL, valueString: 'rest-length' },
          { url: LINKED_ELAPSED_TIME_EXT_URL, valueString: 'rested' },
        ],
      }),
      controlQuestion('rested', 'duration', say('Time rested', 'Temps de repos'), {
        option: minutes,
        extension: [{ url: HIDDEN_QUESTION_EXT_URL, valueBoolean: true }],
      }),
    ]),
  ];
}

/*
 * Builds a single page of personal questions, from name and contact details to blood type.
 * `healthHistory` lists this group first, so the form opens with it.
 */
import type { RawQuestionnaireItem } from '@/fhir';
import { controlQuestion, options, page } from '../questionnaires/items';
import type { Say } from '../selfCheck/say';

/**
 * Two similar fields carry choices here: `option` holds them inline, as for blood type, while
 * `options` with an s holds a reference to a value set, as for the lasting condition. Swapping
 * them changes where the choices come from.
 */
export function personPages(say: Say): RawQuestionnaireItem[] {
  return [
    page('about-you', say('About you', 'À votre sujet'), [
      controlQuestion('legal-name', 'name', say('What is your name?', 'Quel est votre nom?')),
      controlQuestion(
        'reach',
        'telecom',
        say('How can we reach you?', 'Comment pouvons-nous vous joindre?'),
      ),
      controlQuestion(
        'doctor-phone',
        'phone',
        say('What is your doctor’s phone number?', 'Quel est le numéro de votre médecin?'),
        { option: options({ work: say('Work', 'Travail') }) },
      ),
      controlQuestion(
        'main-condition',
        'search-select',
        say(
          'Which lasting condition do you have, if any?',
          'Quelle maladie chronique avez-vous, le cas échéant?',
        ),
        { options: { reference: 'ValueSet/conditions' } },
      ),
      controlQuestion(
        'blood-type',
        'async-select',
        say('What is your blood type?', 'Quel est votre groupe sanguin?'),
        { type: 'choice', option: options({ A: 'A', B: 'B', AB: 'AB', O: 'O' }) },
      ),
    ]),
  ];
}

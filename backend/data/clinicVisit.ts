/*
 * Builds the items of a short visit form as a tree in which pages wrap their questions. Each text
 * goes through the caller's `say`, English first and French second, so the structure is the same
 * whatever `say` returns. No state is kept between calls.
 */
import type { RawQuestionnaireItem } from '@/fhir';
import { controlQuestion, options, page, question } from './questionnaires/items';
import type { Say } from './selfCheck/say';

/**
 * Shared by the questions that need an answer. The call time spreads it into a larger object,
 * since it also passes its choices. The child's pain question leaves it out, because it applies
 * only when the visit is for a child.
 */
const required = { required: true };

/** A short questionnaire of three pages, at `/action/clinic-visit`. */
export function clinicVisit(say: Say): RawQuestionnaireItem[] {
  return [
    page('visit', say('Your visit', 'Votre visite'), [
      question(
        'visit-first',
        'boolean',
        say(
          'Is this your first visit to the clinic?',
          'Est-ce votre première visite à la clinique?',
        ),
        required,
      ),
      question(
        'visit-reason',
        'text',
        say('What would you like to talk about?', 'De quoi aimeriez-vous parler?'),
      ),
    ]),
    page('visit-health', say('Your health', 'Votre santé'), [
      question(
        'visit-fever',
        'boolean',
        say(
          'Have you had a fever in the last three days?',
          'Avez-vous eu de la fièvre ces trois derniers jours?',
        ),
        required,
      ),
      controlQuestion(
        'visit-child-pain',
        'sfps',
        say(
          'If the visit is for your child: which face shows how much it hurts?',
          'Si la visite est pour votre enfant, quel visage montre sa douleur?',
        ),
      ),
    ]),
    page('visit-contact', say('Reaching you', 'Pour vous joindre'), [
      question(
        'visit-call-time',
        'choice',
        say('When is the best time to call you?', 'Quel est le meilleur moment pour vous appeler?'),
        {
          ...required,
          option: options({
            morning: say('In the morning', 'Le matin'),
            afternoon: say('In the afternoon', 'L’après-midi'),
            evening: say('In the evening', 'Le soir'),
          }),
        },
      ),
    ]),
  ];
}

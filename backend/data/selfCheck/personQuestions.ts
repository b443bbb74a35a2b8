/*
 * Builds three required questions, on age, health and care settings, with texts in the language
 * that `say` picks. No sync id is passed, so the link id takes that role: renaming one would cut
 * the question off from answers stored under the old id. Each call returns new objects, so a
 * caller may adapt its own copy.
 */
import type { RawQuestionnaireItem } from '@/fhir';
import { question } from '../questionnaires/items';
import { radio } from './choices';
import type { Say } from './say';

const required = { required: true };

/** Questions that several self-checks share, so that earlier answers can prefill them. */
export const personQuestions = (say: Say): RawQuestionnaireItem[] => [
  question('age-group', 'choice', say('How old are you?', 'Quel âge avez-vous?'), {
    ...required,
    ...radio({
      'under-18': say('Under 18', 'Moins de 18 ans'),
      '18-to-64': say('18 to 64', 'De 18 à 64 ans'),
      '65-and-over': say('65 or older', '65 ans ou plus'),
    }),
  }),
  question(
    'health-condition',
    'boolean',
    say(
      'Do you live with a long-term illness, or with a weakened immune system?',
      'Vivez-vous avec une maladie chronique ou un système immunitaire affaibli?',
    ),
    required,
  ),
  question(
    'care-setting',
    'boolean',
    say(
      'Do you live or work in a care home, a hospital or a shelter?',
      'Vivez-vous ou travaillez-vous dans un foyer de soins, un hôpital ou un refuge?',
    ),
    required,
  ),
];

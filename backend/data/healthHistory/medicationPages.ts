/*
 * Builds three questionnaire pages on medicines and vaccines, with wording in two languages passed
 * through `say`. `healthHistory` joins them to the pages of the other groups.
 */
import type { RawQuestionnaireItem } from '@/fhir';
import { controlQuestion, page } from '../questionnaires/items';
import type { Say } from '../selfCheck/say';

/**
 * The first page tries three different medicine inputs. The next two share the `immunizationList`
 * input and differ in their ids, `vaccines-received` and `vaccines-reacted-to`, which keep the two
 * answers apart.
 */
export function medicationPages(say: Say): RawQuestionnaireItem[] {
  // Array order is page order, so vaccines received are asked about before reactions to them.
  return [
    page('medicines', say('Medications', 'Médicaments'), [
      controlQuestion(
        'prescriptions',
        'medicationList',
        say(
          'Which prescribed medications do you take?',
          'Quels médicaments sur ordonnance prenez-vous?',
        ),
      ),
      controlQuestion(
        'pain-reliever',
        'medicationSuggest',
        say(
          'What do you take for pain or fever?',
          'Que prenez-vous contre la douleur ou la fièvre?',
        ),
      ),
      controlQuestion(
        'supplement',
        'medication',
        say('Do you take a vitamin or supplement?', 'Prenez-vous une vitamine ou un supplément?'),
      ),
    ]),
    page('vaccinations', say('Vaccinations', 'Vaccination'), [
      controlQuestion(
        'vaccines-received',
        'immunizationList',
        say('Which vaccines have you had?', 'Quels vaccins avez-vous reçus?'),
      ),
    ]),
    page('vaccine-reactions', say('Reactions to vaccines', 'Réactions aux vaccins'), [
      controlQuestion(
        'vaccines-reacted-to',
        'immunizationList',
        say('Did any vaccine make you feel unwell?', 'Un vaccin vous a-t-il causé un malaise?'),
      ),
    ]),
  ];
}

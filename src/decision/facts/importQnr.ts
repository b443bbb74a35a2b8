/*
 * Turns a questionnaire into a flat list of questions, reading the codes, texts and options of
 * each item through one accessor that is pointed at the item by its link id.
 */
import type { RawQuestionnaire } from '@/fhir';
import { type Question, sourceId } from './question';
import { QuestionnaireItemAccessor } from './questionnaireItemAccessor';

/** A question for each item of a questionnaire, its groups and texts included. */
export function importQnr(qnr: RawQuestionnaire): Question[] {
  // All questions of the list share this one object. A questionnaire with the id "intake" gets the
  // reference "Questionnaire/intake".
  const questionnaire = { display: qnr.title, reference: `Questionnaire/${qnr.id}` };
  const accessor = new QuestionnaireItemAccessor({ qnr });

  return [...accessor.questionItems.values()].map(({ linkId }): Question => {
    const item = accessor.setLinkId(linkId);
    // Everything is read from `item` before the next `setLinkId` call on the shared accessor.
    return {
      resourceType: 'Question',
      id: sourceId(questionnaire, linkId),
      linkId,
      syncId: item.getSyncIds(true),
      snomed: item.getSnomed(),
      pellCode: item.getPellCode(),
      snomedGroup: item.getSnomedGroup(),
      pellGroup: item.getPellGroup(),
      questionText: { en: item.getText() },
      description: { en: item.getShortText() },
      parentQuestion: { en: item.getParentText() },
      questionType: item.getType(),
      clinicalCategory: item.getClinicalCategory(),
      questionnaire,
      option: item.getOption(),
    };
  });
}

import {
  CLINICAL_CAT_EXT_URL,
  CODING_SYSTEM_PELL,
  CODING_SYSTEM_SNOMED,
  CODING_SYSTEM_SYNC_ID,
  Extension,
  ITEM_CONTROL_EXT_URL,
  ITEM_GROUP_EXT_URL,
  type RawCodeableConcept,
  type RawCoding,
  type RawQuestionnaire,
  type RawQuestionnaireItem,
  SHORT_TEXT_EXT_URL,
} from '@/fhir';
import { indexItems } from './indexItems';
import { type Question, sourceId } from './question';

/** A question for each item of a questionnaire, its groups and texts included. */
export function importQnr(qnr: RawQuestionnaire): Question[] {
  const questionnaire = { display: qnr.title, reference: `Questionnaire/${qnr.id}` };
  const items = indexItems(qnr.item);

  return [...items.values()].map((item): Question => {
    const group = Extension.getExtensionValue<RawCodeableConcept>(item, ITEM_GROUP_EXT_URL);
    const parent = items.get(item.enableWhen?.[0]?.question ?? '');
    return {
      resourceType: 'Question',
      id: sourceId(questionnaire, item.linkId),
      linkId: item.linkId,
      syncId: ofSystem(item.code, CODING_SYSTEM_SYNC_ID).map((coding) => ({
        ...coding,
        system: CODING_SYSTEM_SYNC_ID,
      })),
      snomed: ofSystem(item.code, CODING_SYSTEM_SNOMED),
      pellCode: ofSystem(item.code, CODING_SYSTEM_PELL),
      snomedGroup: ofSystem(group?.coding, CODING_SYSTEM_SNOMED),
      pellGroup: ofSystem(group?.coding, CODING_SYSTEM_PELL),
      questionText: { en: item.text },
      description: { en: Extension.getExtensionValue(item, SHORT_TEXT_EXT_URL) },
      parentQuestion: { en: parent?.text },
      questionType: getItemType(item),
      clinicalCategory: Extension.getExtensionValue(item, CLINICAL_CAT_EXT_URL),
      questionnaire,
      option: item.option,
    };
  });
}

/** The input control, else the type in the standard. */
function getItemType(item: RawQuestionnaireItem): string | undefined {
  const control = Extension.getExtension(item, ITEM_CONTROL_EXT_URL);
  return control?.valueString || control?.valueCodableConcept?.text || item.type;
}

function ofSystem(codings: readonly RawCoding[] | undefined, wanted: string): RawCoding[] {
  return (codings ?? [])
    .filter(({ system }) => system === wanted)
    .map(({ code, display }) => ({ code, display }));
}

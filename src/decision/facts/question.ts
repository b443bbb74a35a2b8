import type { RawCoding, RawQuestionnaireItem, RawReference } from '@/fhir';
import { sha256Text } from './sha256Text';

/** `en` holds the text in the questionnaire's language, even if that is not English. */
type Text = { en?: string };

/** An item of a questionnaire as facts and rules know it. */
export type Question = {
  resourceType: 'Question';
  id: string;
  linkId?: string;
  /** Codes by which answers are matched with questions of other questionnaires. */
  syncId: RawCoding[];
  snomed: RawCoding[];
  pellCode: RawCoding[];
  snomedGroup: RawCoding[];
  pellGroup: RawCoding[];
  questionText: Text;
  description: Text;
  parentQuestion: Text;
  questionType?: string;
  clinicalCategory?: string;
  questionnaire: RawReference;
  option?: RawQuestionnaireItem['option'];
};

/** Returns the id of a question, which is also the `source` of the facts that answer it. */
export function sourceId(questionnaire: RawReference | undefined, linkId = ''): string {
  return sha256Text(`${questionnaire?.reference ?? ''}${linkId}`);
}

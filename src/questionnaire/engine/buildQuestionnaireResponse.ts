/*
 * Turns the form's state into a FHIR response in progress that mirrors the questionnaire's tree.
 * The builder gathers the extensions and hands each group to a recursive function, which looks up
 * answers and change times by link id. A question without an answer still gets its item, so the
 * tree has the same shape whatever the state holds.
 */
import {
  DS_QUERIES_USED_EXT_URL,
  PROGRESS_INTEGER_EXT_URL,
  QUESTIONNAIRE_FAMILY_EXT_URL,
  QuestionnaireResponse,
  QuestionnaireResponseStatus,
  type RawExtension,
  type RawQuestionnaireResponse,
  type RawReference,
  type RawResponseItem,
  TASK_REFERENCE_EXT_URL,
} from '@/fhir';
import { AnswerConverter } from '../answers';
import type { QuestionItem } from '../model';
import { holdsAnswer } from './holdsAnswer';
import { isEnabled } from './isEnabled';
import type { Questionnaire } from './questionnaire';
import type { QuestionnaireState } from './questionnaireState';

type Options = Pick<RawQuestionnaireResponse, 'subject' | 'author' | 'basedOn'> & {
  task?: RawReference;
  /** In per cent. */
  progress?: number;
};

/** Builds a response from the answers that have been given so far. */
export function buildQuestionnaireResponse(
  questionnaire: Questionnaire,
  state: QuestionnaireState,
  { progress, task, ...references }: Options = {},
): RawQuestionnaireResponse {
  const family = questionnaire.questionnaireFamily;
  const queries = Object.fromEntries(state.dslResults ?? []);
  // An extension with nothing to say is left out: a progress of 0 adds none, nor does an empty map
  // of query results.
  const extension: RawExtension[] = [
    ...(progress ? [{ url: PROGRESS_INTEGER_EXT_URL, valueInteger: progress }] : []),
    ...(task ? [{ url: TASK_REFERENCE_EXT_URL, valueReference: task }] : []),
    ...(family ? [{ url: QUESTIONNAIRE_FAMILY_EXT_URL, valueReference: family }] : []),
    ...(state.dslResults?.size ? [{ url: DS_QUERIES_USED_EXT_URL, valueObject: queries }] : []),
  ];
  return {
    questionnaire: { reference: `Questionnaire/${questionnaire.id}` },
    item: questionnaire.groups.map((group) => buildItem(group, state)),
    status: QuestionnaireResponseStatus.in_progress,
    resourceType: QuestionnaireResponse.resourceType,
    ...references,
    ...(extension.length > 0 && { extension }),
  };
}

/**
 * Members of a composite question get items without answers, because the composite question's own
 * answer contains theirs.
 */
function buildItem(
  question: QuestionItem,
  state: QuestionnaireState,
  isMember = false,
): RawResponseItem {
  const { linkId, text, inputType } = question;
  const item: RawResponseItem = { linkId, ...(text && { text }) };
  // The time is written even if the answer below is left out. `findRemovedAnswers` recognises a
  // removed answer by this: a time without an answer.
  const updatedAt = state.metadata?.get(linkId)?.updatedAt;
  if (updatedAt) QuestionnaireResponse.setUpdatedAt(item, new Date(updatedAt));

  const answer = state.answers.get(linkId);
  // An answer to a question that its conditions now hide stays in the state but does not reach the
  // response.
  if (answer !== undefined && !isMember && holdsAnswer(question) && isEnabled(question, state)) {
    item.answer = AnswerConverter.allToFhir(question, answer);
  }
  if (question.item) {
    // Below a composite question, items at every depth count as members, whatever their own type.
    const areMembers = isMember || inputType === 'question';
    item.item = question.item.map((member) => buildItem(member, state, areMembers));
  }
  return item;
}

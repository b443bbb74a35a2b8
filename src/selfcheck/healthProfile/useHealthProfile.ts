/*
 * Joins a stored response to the questionnaire that it answers, so that a screen can show the two
 * as a profile. Both are read from the cache on each render, and at most one of two queries runs
 * to fill a gap: the search while the response is missing, then the plan while its questionnaire
 * is. The profile stays undefined until both are there.
 */
import { deviceInfo } from '@/core/native';
import { useQueryClient, useResourceQuery } from '@/core/query';
import { useAppSelector } from '@/core/store';
import { usePlanDefinitions } from '@/feed';
import {
  Questionnaire,
  type RawQuestionnaire,
  type RawQuestionnaireResponse,
  Reference,
} from '@/fhir';
import { QuestionItem } from '@/questionnaire/model';
import { selectContentStatus, selectProvince } from '@/state';
import { QuestionnaireResponseResource } from '../history/questionnaireResponseResource';
import { readAnswers } from '../history/readAnswers';

/** Reads a response and its questionnaire from the cache, and fetches what is missing there. */
export function useHealthProfile(responseReference: string) {
  const client = useQueryClient();
  const response = client.readResource<RawQuestionnaireResponse>(responseReference);
  const questionnaire = client.readResource<RawQuestionnaire>(
    response?.questionnaire?.reference ?? '',
  );

  const deviceId = deviceInfo.info.uuid;
  const search = useResourceQuery(QuestionnaireResponseResource, {
    skip: Boolean(response) || !deviceId,
    fetchPolicy: 'network-only',
    variables: { qs: { _id: Reference.getReferenceId(responseReference), deviceId } },
  });
  // Fetches a missing questionnaire: the reply with the region's plan contains questionnaires too.
  const plan = usePlanDefinitions(
    useAppSelector(selectProvince),
    useAppSelector(selectContentStatus),
    { skip: !response || Boolean(questionnaire) },
  );

  // Without the response the questionnaire's reference is unknown, so the search comes first and
  // its state is the one reported.
  const { loading, refetch } = response ? plan : search;
  return { profile: response && questionnaire && read(questionnaire, response), loading, refetch };
}

function read(questionnaire: RawQuestionnaire, response: RawQuestionnaireResponse) {
  // Keeps the questionnaire's order. `groupProfileAnswers` traces a chain of follow-ups to its
  // first question only if each question comes after the one that enables it.
  const questions: QuestionItem[] = [];
  for (const page of questionnaire.item ?? []) {
    QuestionItem.fromFhir(page).forEachWithoutRepeatingCompositeChildren((question) => {
      questions.push(question);
    });
  }
  const [config] = new Questionnaire(questionnaire).summaryConfigurations;
  return { state: { questions, answers: readAnswers(response.item) }, config };
}

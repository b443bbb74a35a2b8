import { deviceInfo } from '@/core/native';
import { runtimeConfig } from '@/core/settings';
import type { RawQuestionnaireResponse, RawTask } from '@/fhir';
import { jsonHeaders } from '@/state';

type QuestionnaireResponseReport = {
  device: string;
  task: RawTask;
  questionnaireResponse: RawQuestionnaireResponse;
};

export async function reportQuestionnaireResponse(
  task: RawTask,
  questionnaireResponse: RawQuestionnaireResponse,
): Promise<void> {
  const report: QuestionnaireResponseReport = {
    device: deviceInfo.info.uuid,
    task,
    questionnaireResponse,
  };
  const reply = await fetch(`${runtimeConfig.settings.API_ENDPOINT}/api/v1/ombrivo/response`, {
    method: 'POST',
    headers: jsonHeaders(),
    body: JSON.stringify(report),
  });
  if (!reply.ok) throw new Error('Failed to report questionnaire response');
}

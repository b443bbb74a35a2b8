/*
 * Posts a completed task and its response to the service, together with the device's id.
 */
import { deviceInfo } from '@/core/native';
import { requestJson, serviceUrl } from '@/core/requests';
import type { RawQuestionnaireResponse, RawTask } from '@/fhir';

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
  const reply = await requestJson(serviceUrl('apiPilot', 'v1/ombrivo/response'), {
    method: 'POST',
    body: report,
    ignoresReplyBody: true,
    // A failed report is never sent again.
    mayTakeLong: true,
  });
  // Callers get a rejected promise for a refused report and have to handle it themselves, as
  // nothing here tries again.
  if (!reply.ok) throw new Error('Failed to report questionnaire response');
}

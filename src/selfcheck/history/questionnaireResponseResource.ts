import { resourceFactory } from '@/core/query';
import type { RawQuestionnaireResponse } from '@/fhir';

/** The responses that a device has reported, searched by `_id` and `deviceId`. */
export const QuestionnaireResponseResource =
  resourceFactory.makeSearchQueryDocument<RawQuestionnaireResponse>({
    type: 'QuestionnaireResponse',
    path: 'v1/ombrivo/response',
  });

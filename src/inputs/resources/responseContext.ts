import { createContext } from 'react';
import type { RawReference } from '@/fhir';
import type { QuestionItem } from '@/questionnaire/model';

type Response = { subject?: RawReference; pages?: readonly QuestionItem[] };

/** Subject and pages of the current response, for the inputs that list the subject's resources. */
export const ResponseContext = createContext<Response>({});

import { createContext } from 'react';
import type { RawReference } from '@/fhir';
import type { QuestionItem } from '@/questionnaire/model';

type Response = { subject?: RawReference; pages?: readonly QuestionItem[] };

/** What the lists of a patient's records need to know of the response that they are part of. */
export const ResponseContext = createContext<Response>({});

import { createContext } from 'react';
import type { Questionnaire } from '@/questionnaire/engine';

export type FormBuilderData = { questionnaire?: Questionnaire };

export const FormBuilderContext = createContext<{
  data?: FormBuilderData;
  /** The person tried to send what was not complete: every error shows. */
  wasRefused: boolean;
}>({ wasRefused: false });

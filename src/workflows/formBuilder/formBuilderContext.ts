import { createContext } from 'react';
import type { Questionnaire } from '@/questionnaire/engine';

export type FormBuilderData = { questionnaire?: Questionnaire };

export const FormBuilderContext = createContext<{
  data?: FormBuilderData;
  /** True after a submit with invalid fields. All fields then show their errors. */
  wasRefused: boolean;
}>({ wasRefused: false });

import { createContext } from 'react';
import type { FieldPath } from '@/core/forms';
import type { Questionnaire } from '@/questionnaire/engine';

export type FormBuilderData = { questionnaire?: Questionnaire };

export const FormBuilderContext = createContext<{
  data?: FormBuilderData;
  /** The fields that were invalid at the last submit; a new array after each refused submit. */
  refused: readonly FieldPath[];
}>({ refused: [] });

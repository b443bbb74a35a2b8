import type { MessageDescriptor } from 'react-intl';
import {
  type CodeOption,
  PROCEDURE_ANXIETY_PROBLEM_OPTIONS,
  PROCEDURE_PHYSICAL_PROBLEM_OPTIONS,
  PROCEDURE_PROBLEM_OPTIONS,
  type ProcedureType,
} from '@/questionnaire/model';
import { procedureMessages } from './procedureMessages';

export type AnesthesiaQuestion = {
  /** Field of the boolean answer, and the key of the question in `procedureMessages`. */
  field: 'anyProblems' | 'anyPhysicalProblems' | 'anyAnxietyProblems';
  listField: string;
  options: readonly CodeOption[];
  /**
   * Name of the validator for the boolean answer. The validator for the list of problems has the
   * same name with the suffix "Options".
   */
  rule: string;
  helpText?: MessageDescriptor;
};

export const anesthesiaQuestions: Record<ProcedureType, readonly AnesthesiaQuestion[]> = {
  procedure: [],
  wqhProcedure: [
    {
      field: 'anyProblems',
      listField: 'problems',
      options: PROCEDURE_PROBLEM_OPTIONS,
      rule: 'requiredProblemsCheckbox',
      helpText: procedureMessages.anesthesiaHelptext,
    },
  ],
  evchProcedure: [
    {
      field: 'anyPhysicalProblems',
      listField: 'physicalProblems',
      options: PROCEDURE_PHYSICAL_PROBLEM_OPTIONS,
      rule: 'requiredPhysicalCheckbox',
    },
    {
      field: 'anyAnxietyProblems',
      listField: 'anxietyProblems',
      options: PROCEDURE_ANXIETY_PROBLEM_OPTIONS,
      rule: 'requiredAnxietyCheckbox',
    },
  ],
};

import type { FieldPath } from '../../../core/forms';
import type { Questionnaire } from '../../engine';

export type QuestionnaireBodyProps = {
  questionnaire: Questionnaire;
  form: FieldPath;
  /** Draws one page only. */
  paged?: boolean;
  /** Which one, from 0. */
  page?: number;
  /** Errors show only while it is set. */
  showValidation?: boolean;
  disabled?: boolean;
  handleAutoSave?: () => void;
  hideDivider?: boolean;
  hideGroupText?: boolean;
  showOptionalLabel?: boolean;
  presentationMode?: string;
  /** Gets the address of a link to one of the questionnaire's help texts. */
  openModalHelpText?: (address: string) => void;
};

/** The questions of a questionnaire, inside the form that holds their answers. */
export function QuestionnaireBody(_props: QuestionnaireBodyProps) {
  return null;
}

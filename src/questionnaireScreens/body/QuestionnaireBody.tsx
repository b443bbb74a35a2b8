import type { FieldPath } from '@/core/forms';
import type { Questionnaire } from '@/questionnaire/engine';
import { QuestionRenderer } from '../question/QuestionRenderer';
import { ResponseProvider } from './ResponseProvider';
import { Staged } from './Staged';
import { TreeOf } from './TreeOf';

type QuestionnaireBodyProps = {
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

const QuestionTree = TreeOf(QuestionRenderer);

/** The questions of a questionnaire, inside the form that holds their answers. */
export function QuestionnaireBody(props: QuestionnaireBodyProps) {
  const { questionnaire, paged = false, page = 0, ...settings } = props;
  const groups = paged ? questionnaire.groups.slice(page, page + 1) : questionnaire.groups;
  return (
    <ResponseProvider form={props.form}>
      <Staged atOnce={3}>
        {groups.map((group) => (
          <QuestionTree key={group.linkId} question={group} {...settings} />
        ))}
      </Staged>
    </ResponseProvider>
  );
}

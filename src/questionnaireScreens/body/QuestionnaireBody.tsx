import type { FieldPath } from '@/core/forms';
import type { Questionnaire } from '@/questionnaire/engine';
import { QuestionRenderer } from '../question/QuestionRenderer';
import { ResponseProvider } from './ResponseProvider';
import { Staged } from './Staged';
import { TreeOf } from './TreeOf';

type QuestionnaireBodyProps = {
  questionnaire: Questionnaire;
  form: FieldPath;
  /** Renders only the page with the number `page` instead of all pages. */
  paged?: boolean;
  /** Page number, from 0. Ignored unless `paged` is set. */
  page?: number;
  /**
   * Shows the errors of missing and invalid answers: of all questions, or of those with these link
   * ids.
   */
  showValidation?: boolean | ReadonlySet<string>;
  disabled?: boolean;
  handleAutoSave?: () => void;
  hideDivider?: boolean;
  hideGroupText?: boolean;
  showOptionalLabel?: boolean;
  presentationMode?: string;
  /** Called with the URL of the link when a person opens one of the questionnaire's help texts. */
  openModalHelpText?: (address: string) => void;
};

const QuestionTree = TreeOf(QuestionRenderer);

/** Renders the questions of a questionnaire. Must be inside the `Form` that holds their answers. */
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

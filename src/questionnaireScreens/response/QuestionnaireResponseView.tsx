import { flushPendingChanges } from '@/core/forms';
import { useAppSelector, useAppStore } from '@/core/store';
import type { RawPatient } from '@/fhir';
import { BodyText, LoadingStatus } from '@/ui';
import { PagedQuestionnaire } from '../paged/PagedQuestionnaire';
import { pagedMessages } from '../paged/pagedMessages';
import { ReviewIncompleteSections } from '../paged/ReviewIncompleteSections';
import { SinglePageQuestionnaire } from '../singlePage/SinglePageQuestionnaire';
import { selectCurrentPage } from '../slice/pageSelectors';
import { selectQuestionShapedState } from '../slice/qnrSelectors';
import { QNR_FORM_MODEL } from '../slice/questionnaireResponseForms';
import { WizardQuestionnaire } from '../wizard/WizardQuestionnaire';
import { InitFailure } from './InitFailure';
import type { QuestionnaireViewMode } from './questionnaireViewMode';
import { SubmitFailedDialog } from './SubmitFailedDialog';
import type { SaveType } from './saveType';
import type { TaskResponseOptions } from './taskResponseOptions';
import type { useTaskQuestionnaireResponse } from './useTaskQuestionnaireResponse';

export type TaskViewProps = TaskResponseOptions & {
  /** Called after the task is completed, to leave its screen. */
  back: () => void;
  /** Returns the device's Patient. A sign-in may have replaced the Patient of the task. */
  readDevicePatient?: () => RawPatient | undefined;
  /** The person answers for the first time, and may need the introduction. */
  isInitialResponse?: boolean;
  readOnly?: boolean;
  /** Presentation of a questionnaire that does not specify one itself. */
  forceView?: QuestionnaireViewMode;
};

type Props = TaskViewProps & ReturnType<typeof useTaskQuestionnaireResponse>;

const selectPage = selectCurrentPage();

/** Renders the questionnaire as a single page, as a wizard or with a menu of its pages. */
export function QuestionnaireResponseView(props: Props) {
  const { questionnaire, questionnaireResponse, handleSubmit, back } = props;
  const store = useAppStore();
  const currentPage = useAppSelector(selectPage);

  if (!questionnaire || !questionnaireResponse) {
    return props.initError ? <InitFailure retry={props.retry} /> : <LoadingStatus loading />;
  }

  // Include debounced changes that have not reached the store yet.
  const save = (saveType: SaveType) => {
    flushPendingChanges();
    return handleSubmit(selectQuestionShapedState(QNR_FORM_MODEL)(store.getState()), saveType);
  };
  const submit = async () => {
    if (await save('submit')) back();
  };
  const shared = { questionnaire, response: questionnaireResponse, form: QNR_FORM_MODEL };

  const drawView = () => {
    switch (questionnaire.presentationMode ?? props.forceView) {
      case 'singlePage':
        return (
          <SinglePageQuestionnaire {...shared} handleSubmit={submit} readOnly={props.readOnly} />
        );
      case 'wizard':
        return (
          <WizardQuestionnaire
            {...shared}
            handleSubmit={submit}
            isInitialResponse={props.isInitialResponse}
          />
        );
      default:
        return (
          <PagedQuestionnaire
            {...shared}
            currentPage={currentPage}
            handleAutoSave={() => void save('autoSave')}
            openSubmitModal={submit}
          >
            <ReviewIncompleteSections questionnaire={questionnaire} form={QNR_FORM_MODEL}>
              <BodyText text={pagedMessages.instructions} />
            </ReviewIncompleteSections>
          </PagedQuestionnaire>
        );
    }
  };

  return (
    <>
      <LoadingStatus loading={props.submitLoading} />
      {props.submitError && <SubmitFailedDialog error={props.submitError} retry={submit} />}
      {drawView()}
    </>
  );
}

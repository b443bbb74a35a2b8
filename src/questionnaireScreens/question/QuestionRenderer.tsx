import { escapeKey, type FieldPath } from '@/core/forms';
import type { RootState } from '@/core/store';
import { useAppSelector } from '@/core/store';
import type { FormInputProps } from '@/inputs';
import type { QuestionItem } from '@/questionnaire/model';
import { type AnswerAge, QuestionAnswer } from './QuestionAnswer';
import { QuestionErrorLog } from './QuestionErrorLog';
import { QuestionView, type QuestionViewProps } from './QuestionView';
import { questionSelectors } from './questionSelectors';

type QuestionRendererProps = {
  question: QuestionItem;
  /**
   * Path of the form in the store. It is also the key of the questionnaire's data in the `qnr`
   * slice.
   */
  form: FieldPath;
  /** Called with each answer that a person gives. */
  onChange?: (question: QuestionItem, answer: unknown) => void;
  presentationMode?: string;
  /** Whether the question shows its errors, or the link ids of all questions that do. */
  showValidation?: boolean | ReadonlySet<string>;
} & Pick<
  FormInputProps,
  'debounce' | 'disabled' | 'errorComponent' | 'handleAutoSave' | 'showOptionalLabel'
> &
  Pick<
    QuestionViewProps,
    'compact' | 'hideDivider' | 'hideGroupText' | 'linked' | 'openModalHelpText' | 'vertical'
  >;

/** Renders one question of a questionnaire while its conditions are met. */
export function QuestionRenderer(props: QuestionRendererProps) {
  const { hidden, type, text, linkId, inputType, confirmAfter, expireAfter, isConditional } =
    props.question;
  if (hidden || (type === 'group' && !text)) return null;
  const canChange = isConditional || inputType === 'linked' || confirmAfter || expireAfter;
  return (
    <QuestionErrorLog linkId={linkId}>
      {canChange ? <ChangingQuestion {...props} /> : <AskedQuestion {...props} />}
    </QuestionErrorLog>
  );
}

const isEnabled = questionSelectors.makeEnabledSelector();
const isAnyLinkedEnabled = questionSelectors.makeAnyLinkedEnabledSelector();

/**
 * Renders a question that depends on other answers, or whose own answer can expire or need a
 * confirmation. Other questions are rendered without the selectors of this component, because a
 * page can have hundreds of questions.
 */
function ChangingQuestion(props: QuestionRendererProps) {
  const { question, form } = props;
  const visible = useAppSelector(
    (root: RootState) =>
      isEnabled(root, props) &&
      (question.inputType !== 'linked' || isAnyLinkedEnabled(root, props)),
  );
  const confirmationRequired = useAppSelector((root: RootState) =>
    questionSelectors.makeConfirmationRequiredSelector(question)(root, { form }),
  );
  const expired = useAppSelector((root: RootState) =>
    questionSelectors.makeExpiredSelector(question)(root, { form }),
  );
  const age = { confirmationRequired, expired };
  return <AskedQuestion {...props} visible={visible} age={age} />;
}

type AskedQuestionProps = QuestionRendererProps & { visible?: boolean; age?: AnswerAge };

function AskedQuestion({ visible, age, ...props }: AskedQuestionProps) {
  const { question, presentationMode, showValidation } = props;
  const { inputType: type } = question;
  const isDependent = Boolean(question.enableWhen?.length);
  const showsErrors =
    typeof showValidation === 'object' ? showValidation.has(question.linkId) : showValidation;
  return (
    <QuestionView
      linkId={question.linkId}
      model={`.${escapeKey(question.linkId)}`}
      type={type}
      text={question.text}
      helpText={question.helpText}
      requiredQuestion={question.required}
      config={question.config}
      repeats={question.repeats}
      visible={visible}
      dependent={isDependent && presentationMode !== 'wizard'}
      isParent={!isDependent && !question.item?.length}
      vertical={props.vertical || type === 'question'}
      compact={props.compact}
      linked={props.linked}
      hideDivider={props.hideDivider}
      hideGroupText={props.hideGroupText}
      openModalHelpText={props.openModalHelpText}
      confirmationRequired={age?.confirmationRequired}
      Input={
        type === 'linked' ? (
          <LinkedQuestions {...props} />
        ) : (
          <QuestionAnswer {...props} showValidation={showsErrors} age={age} />
        )
      }
    />
  );
}

const selectQuestions = questionSelectors.makeQuestionsByIdsSelector();

/** Renders the questions that a "linked" item repeats from elsewhere in the form. */
function LinkedQuestions({ question, form, showValidation, debounce }: QuestionRendererProps) {
  const ids = question.linkedQuestionIds ?? [];
  const questions = useAppSelector((root: RootState) => selectQuestions(root, { form, ids }));
  return questions.map(
    (linked) =>
      // Nested lists of linked questions are left out, because they could refer to each other
      // endlessly.
      linked &&
      linked.inputType !== 'linked' && (
        <QuestionRenderer
          key={linked.linkId}
          question={linked}
          form={form}
          showValidation={showValidation}
          debounce={debounce}
          linked
        />
      ),
  );
}

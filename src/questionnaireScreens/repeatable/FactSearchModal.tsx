/*
 * Turns earlier facts into answers that can be ticked, and hands the values of the ticked ones to
 * the parent. The answers are derived again on each render, and the ids of the ticked ones are the
 * component's own state. Confirming matches these ids with the answers, submits the values, asks
 * the parent to hide the dialog and tracks the event, whereas cancelling just hides it.
 */
import { useId, useState } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { analyticsClient } from '@/core/analytics';
import type { FieldPath } from '@/core/forms';
import { useAppSelector } from '@/core/store';
import type { Fact } from '@/decision';
import { QuestionnaireResponseEvents } from '@/fhir';
import type { QuestionItem } from '@/questionnaire/model';
import {
  appCommonMessages,
  BodyText,
  Button,
  Dialog,
  DialogActions,
  DialogContent,
  DialogTitle,
  glyphs,
  Heading2,
  InheritColourIcon,
  MessageOrText,
} from '@/ui';
import { selectQuestionnaireResponseId } from '../slice/qnrSelectors';
import { FactAnswerBox } from './FactAnswerBox';
import { toFactAnswers } from './factAnswers';
import { repeatableMessages } from './repeatableMessages';

/**
 * Looked up by `inputType`. A type without an entry gives undefined as the heading's text.
 */
const headers: Partial<Record<string, MessageDescriptor>> = {
  medication: repeatableMessages.factSearchModalMedicationHeader,
  procedure: repeatableMessages.factSearchModalSurgeryHeader,
  specialist: repeatableMessages.factSearchModalPractitionerHeader,
  specialistWithType: repeatableMessages.factSearchModalPractitionerHeader,
};

type Props = {
  factAnswers: readonly Fact[];
  question: QuestionItem;
  form: FieldPath;
  /** Called with the values of the selected answers. */
  handleSubmit: (values: readonly unknown[]) => void;
  handleHide: () => void;
};

/** Dialog in which the person selects earlier answers to add to the question. */
export function FactSearchModal(props: Props) {
  const { factAnswers, question, form, handleSubmit, handleHide } = props;
  const titleId = useId();
  const responseId = useAppSelector(selectQuestionnaireResponseId(form));
  // Holding ids means that the selection does not depend on `toFactAnswers` returning the same
  // objects on each render. The ids must be stable and unique across all facts, or two answers
  // would be ticked together.
  const [checkedIds, setCheckedIds] = useState<readonly string[]>([]);
  const answers = factAnswers.flatMap((fact) => toFactAnswers(question, fact));

  // Builds a new array, because React ignores a state update with the same object. From `['a',
  // 'b']`, toggling `a` gives `['b']`, and toggling it again gives `['b', 'a']`.
  const toggle = (id: string) =>
    setCheckedIds(
      checkedIds.includes(id) ? checkedIds.filter((other) => other !== id) : [...checkedIds, id],
    );
  const confirm = () => {
    // Filtering `answers` keeps the displayed order: ticking the third and then the first submits
    // the first before the third. With nothing ticked, the parent gets an empty array and
    // `numFilled` is 0.
    const checked = answers.filter(({ id }) => checkedIds.includes(id));
    handleSubmit(checked.map(({ value }) => value));
    handleHide();
    analyticsClient.track(QuestionnaireResponseEvents.prefilled, {
      numFilled: checked.length,
      questionnaireResponseId: responseId,
      numExpired: 0,
      runTime: null,
      prefillSource: 'manual',
    });
  };

  // `open` is constant, so the dialog goes away when the parent stops rendering it in
  // `handleHide`.
  return (
    <Dialog open onClose={handleHide} aria-labelledby={titleId}>
      <DialogTitle id={titleId} onClose={handleHide}>
        <InheritColourIcon icon={glyphs.search} />{' '}
        <MessageOrText>{repeatableMessages.factSearchModalTitle}</MessageOrText>
      </DialogTitle>
      <DialogContent>
        {answers.length === 0 ? (
          <BodyText text={repeatableMessages.factSearchModalNoAnswersFound} />
        ) : (
          <Heading2 text={headers[question.inputType]} />
        )}
        {answers.map((answer) => (
          <FactAnswerBox
            key={answer.id}
            answer={answer}
            isChecked={checkedIds.includes(answer.id)}
            onChange={() => toggle(answer.id)}
          />
        ))}
      </DialogContent>
      <DialogActions>
        <Button.Secondary text={appCommonMessages.cancel} onClick={handleHide} />
        <Button.Primary text={appCommonMessages.confirm} onClick={confirm} />
      </DialogActions>
    </Dialog>
  );
}

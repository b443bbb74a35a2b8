/*
 * Shows a whole questionnaire as one form and lets it be submitted only when no page has an error.
 * Submitting checks all pages first; the first error found turns on the messages and is scrolled
 * to, and `handleSubmit` is not called. Messages stay hidden until that first failed attempt.
 */
import { useState } from 'react';
import { Form } from '../../../core/forms';
import { appCommonMessages, Button, ButtonGroup, Container } from '../../../ui';
import { appLogger } from '../../../vocabulary';
import { QuestionnaireBody } from '../body/QuestionnaireBody';
import { scrollToQuestion } from '../body/scrollToQuestion';
import { findFirstError } from '../state/findFirstError';
import { useCheckedPages } from '../state/useCheckedPages';
import { type QuestionnaireViewProps, useQuestionnaireForm } from '../state/useQuestionnaireForm';

type Props = QuestionnaireViewProps & {
  handleSubmit: () => void;
  /**
   * Disables the questions, hides the optional labels and leaves out the submit button, so
   * `submit` cannot be reached.
   */
  readOnly?: boolean;
};

/** All pages one below the other, with one button at the end. */
export function SinglePageQuestionnaire(props: Props) {
  const { questionnaire, form, readOnly, handleSubmit } = props;
  const { isLoading } = useQuestionnaireForm(props);
  const checkPages = useCheckedPages(form);
  const [showValidation, setShowValidation] = useState(false);
  if (isLoading) return null;

  const submit = () => {
    // The pages are checked at the click, not while drawing, so that input still pending is
    // flushed and counted.
    const error = findFirstError(checkPages());
    if (!error) return handleSubmit();
    // Nothing resets this, so after one failed attempt the messages follow the answers as they are
    // corrected.
    setShowValidation(true);
    // The scroll runs in a timeout, which gives the messages a chance to be drawn first.
    scrollToQuestion(error.linkId);
    appLogger.warn('Attempted to submit single page questionnaire with validation errors');
  };

  return (
    <Container.Basic>
      <Form model={form}>
        <QuestionnaireBody
          questionnaire={questionnaire}
          form={form}
          showValidation={showValidation}
          hideDivider
          showOptionalLabel={!readOnly}
          disabled={readOnly}
        />
      </Form>
      {!readOnly && (
        <ButtonGroup>
          <Button.Primary text={appCommonMessages.submit} onClick={submit} />
        </ButtonGroup>
      )}
    </Container.Basic>
  );
}

import type { RefObject } from 'react';
import type { FieldPath } from '@/core/forms';
import { goBack, useAppDispatch, useAppSelector } from '@/core/store';
import type { Questionnaire } from '@/questionnaire/engine';
import { appCommonMessages, Button, SmallText } from '@/ui';
import { findFirstError } from '../slice/findFirstError';
import { selectAllPagesValid } from '../slice/pageSelectors';
import { useCheckedPages } from '../slice/useCheckedPages';
import { BottomBar } from './BottomBar';
import { pagedMessages } from './pagedMessages';

type Props = {
  questionnaire: Questionnaire;
  form: FieldPath;
  readOnly?: boolean;
  topNav: RefObject<HTMLElement | null>;
  open: () => void;
};

/** Bar with the submit button. Renders nothing while an answer is missing or invalid. */
export function SubmitFooter({ questionnaire, form, readOnly, topNav, open }: Props) {
  const dispatch = useAppDispatch();
  const isValid = useAppSelector(selectAllPagesValid(form));
  const checkPages = useCheckedPages(form);
  if (!isValid) return null;

  // Validate again: a debounced change may be invalid and not yet rendered.
  const submit = () => !findFirstError(checkPages()) && open();

  const { text, button } = findWords(questionnaire, readOnly);
  return (
    <BottomBar topNav={topNav}>
      <SmallText text={text} />
      <Button.Primary text={button} onClick={readOnly ? () => dispatch(goBack()) : submit} />
    </BottomBar>
  );
}

/**
 * Answers to questionnaires of this family are saved but not sent to a care team, so the button
 * says "Save" instead of "Submit".
 */
const SAVE_ONLY_FAMILY_REFERENCE = 'QuestionnaireFamily/b7ca4421-c63f-48c0-9e97-f2bc10255111';

function findWords({ identifier }: Questionnaire, readOnly = false) {
  if (identifier.some(({ value }) => value === SAVE_ONLY_FAMILY_REFERENCE)) {
    return { text: pagedMessages.saveInstructions, button: appCommonMessages.save };
  }
  return readOnly
    ? { text: pagedMessages.readOnlyInstructions, button: appCommonMessages.backButton }
    : { text: pagedMessages.instructions, button: appCommonMessages.submit };
}

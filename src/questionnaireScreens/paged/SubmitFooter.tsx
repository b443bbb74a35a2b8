import { styled } from '@mui/material/styles';
import type { FieldPath } from '@/core/forms';
import { goBack, useAppDispatch, useAppSelector } from '@/core/store';
import type { Questionnaire } from '@/questionnaire/engine';
import { appCommonMessages, Button, SmallText, statusHeight } from '@/ui';
import { findFirstError } from '../slice/findFirstError';
import { selectAllPagesValid } from '../slice/pageSelectors';
import { useCheckedPages } from '../slice/useCheckedPages';
import { inHighWindow } from '../topNav/highWindow';
import { pagedMessages } from './pagedMessages';
import { submitFooterHeight } from './submitFooterHeight';

/** Empty space, so that the submit bar does not cover the end of the page. */
const Space = styled('div')({ [inHighWindow]: { height: submitFooterHeight } });

const Bar = styled('footer')(({ theme }) => ({
  [inHighWindow]: { position: 'fixed' },
  insetInline: 0,
  bottom: `var(${statusHeight}, 0px)`,
  zIndex: theme.zIndex.appBar,
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'center',
  gap: theme.spacing(2),
  padding: theme.spacing(1.5, 2),
  paddingBottom: `calc(${theme.spacing(1.5)} + env(safe-area-inset-bottom))`,
  backgroundColor: theme.palette.background.paper,
  boxShadow: theme.shadows[8],
  // With large text, the button moves below the instructions. Beside it they would become a column
  // that covers the questions.
  '& > *': { flex: '1 1 10rem', maxWidth: 'max-content', marginBlock: 0 },
  '& > button': { flex: 'none' },
}));

/**
 * The submit bar appears when the last required question is answered. Scrolls the focused field
 * into view if the bar covers that field.
 */
const uncoverFocus = (bar: HTMLElement | null) => {
  const field = document.activeElement;
  if (!bar || !field?.matches('input, select, textarea, [contenteditable]')) return;
  if (field.getBoundingClientRect().bottom > bar.getBoundingClientRect().top) {
    field.scrollIntoView({ block: 'nearest' });
  }
};

type Props = {
  questionnaire: Questionnaire;
  form: FieldPath;
  readOnly?: boolean;
  open: () => void;
};

/** Bar with the submit button. Renders nothing while an answer is missing or invalid. */
export function SubmitFooter({ questionnaire, form, readOnly, open }: Props) {
  const dispatch = useAppDispatch();
  const isValid = useAppSelector(selectAllPagesValid(form));
  const checkPages = useCheckedPages(form);
  if (!isValid) return null;

  // Validate again: a debounced change may be invalid and not yet rendered.
  const submit = () => !findFirstError(checkPages()) && open();

  const { text, button } = findWords(questionnaire, readOnly);
  return (
    <>
      <Space />
      <Bar ref={uncoverFocus}>
        <SmallText text={text} />
        <Button.Primary text={button} onClick={readOnly ? () => dispatch(goBack()) : submit} />
      </Bar>
    </>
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

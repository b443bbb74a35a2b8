/*
 * Asks the user to confirm the deletion or the edit of a resource and lists the pages that the
 * change affects. It keeps no state and changes nothing by itself: the buttons report to
 * `onCancel` and `onConfirm`, and the caller tells through `submitting` that the work is under
 * way.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import type { QuestionItem } from '@/questionnaire/model';
import { appCommonMessages, FormButtonBar, removeMarkdown } from '@/ui';
import { selectionModalMessages as messages } from './selectionModalMessages';

const Question = styled('h2')({ marginTop: 0, fontSize: '1.25rem' });
const Explanation = styled('h3')({ marginBottom: 0, fontSize: '1rem' });

type Props = {
  /**
   * Picks the wording of both the question and the explanation: deletion if true, edit if false.
   */
  isDeletion: boolean;
  /** The pages with an answer that refers to the resource. */
  pages: readonly QuestionItem[];
  /**
   * While true, the confirm button reads as saving instead of confirm.
   */
  submitting: boolean;
  onCancel: () => void;
  onConfirm: () => void;
};

/**
 * If `pages` is empty, the explanation and the list are left out together and only the question
 * and the buttons remain. Page texts may hold markdown, which is removed because the list shows
 * plain text.
 */
export function ChangeConfirmation({ isDeletion, pages, submitting, onCancel, onConfirm }: Props) {
  return (
    <>
      <Question>
        <FormattedMessage {...messages[isDeletion ? 'deleteResource' : 'editResource']} />
      </Question>
      {pages.length > 0 && (
        <>
          <Explanation>
            <FormattedMessage
              {...messages[isDeletion ? 'resourceDeleteExplanation' : 'resourceEditExplanation']}
            />
          </Explanation>
          <ul>
            {pages.map(({ linkId, text }) => (
              <li key={linkId}>{removeMarkdown(text ?? '')}</li>
            ))}
          </ul>
        </>
      )}
      <FormButtonBar
        type="button"
        showCancel
        onCancel={onCancel}
        confirmText={appCommonMessages[submitting ? 'saving' : 'confirm']}
        submitting={submitting}
        onSubmit={onConfirm}
      />
    </>
  );
}

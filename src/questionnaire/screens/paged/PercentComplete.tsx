/*
 * Shows one percentage from the store both as a message and as a determinate bar, which follow the
 * form's state together.
 */
import LinearProgress from '@mui/material/LinearProgress';
import { useId } from 'react';
import { useSelector } from 'react-redux';
import type { FieldPath } from '../../../core/forms';
import { MessageOrText } from '../../../ui';
import { selectPercentComplete } from '../state/qnrSelectors';
import { pagedMessages } from './pagedMessages';

/** How far the questionnaire is answered, in words and as a bar. */
export function PercentComplete({ form }: { form: FieldPath }) {
  const percentage = useSelector(selectPercentComplete(form));
  // The generated id links the bar to its text and stays unique when several of these are on one
  // page.
  const labelId = useId();
  return (
    <div>
      <span id={labelId}>
        <MessageOrText>
          {{ ...pagedMessages.percentComplete, values: { percentage } }}
        </MessageOrText>
      </span>
      <LinearProgress variant="determinate" value={percentage} aria-labelledby={labelId} />
    </div>
  );
}

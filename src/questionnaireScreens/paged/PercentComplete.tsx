/*
 * Reads the percentage from the store and uses the one value for both the text and the bar, so the
 * two cannot disagree.
 */
import LinearProgress from '@mui/material/LinearProgress';
import { useId } from 'react';
import type { FieldPath } from '@/core/forms';
import { useAppSelector } from '@/core/store';
import { MessageOrText } from '@/ui';
import { selectPercentComplete } from '../slice/qnrSelectors';
import { pagedMessages } from './pagedMessages';

/** How far the questionnaire is answered, in words and as a bar. */
export function PercentComplete({ form }: { form: FieldPath }) {
  const percentage = useAppSelector(selectPercentComplete(form));
  // Ties the bar to the words, which give it its accessible name. `useId` keeps the id unique if
  // the component is rendered twice.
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

/*
 * Draws a bar that stays in view while the questionnaire scrolls and shows the percentage as text
 * and as a progress bar. Both take the number from one selector, so they agree. The text names the
 * progress bar through a fixed element id, so a page can hold only one such header.
 */
import LinearProgress from '@mui/material/LinearProgress';
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { FieldPath } from '../../../core/forms';
import { MessageOrText } from '../../../ui';
import { selectPercentComplete } from '../state/qnrSelectors';
import { pagedMessages } from './pagedMessages';

/**
 * The z-index is one step below that of the app bar, which therefore covers this bar where the two
 * overlap.
 */
const Bar = styled('div')(({ theme }) => ({
  position: 'sticky',
  // Below the header of the screen.
  top: 48,
  zIndex: theme.zIndex.appBar - 1,
  display: 'grid',
  gap: theme.spacing(1),
  padding: theme.spacing(1, 2),
  backgroundColor: theme.palette.background.paper,
  boxShadow: theme.shadows[2],
}));

type Props = { form: FieldPath; children: ReactNode };

/** How far the questionnaire is answered, above what else belongs to the whole of it. */
export function MobileProgressHeader({ form, children }: Props) {
  // A determinate progress bar expects a number from 0 to 100, not a fraction.
  const percentage = useSelector(selectPercentComplete(form));
  return (
    <Bar>
      <span id="questionnaireProgress">
        <MessageOrText>
          {{ ...pagedMessages.percentComplete, values: { percentage } }}
        </MessageOrText>
      </span>
      <LinearProgress
        variant="determinate"
        value={percentage}
        aria-labelledby="questionnaireProgress"
      />
      {children}
    </Bar>
  );
}

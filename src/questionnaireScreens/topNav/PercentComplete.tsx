import LinearProgress from '@mui/material/LinearProgress';
import { useId } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import type { FieldPath } from '@/core/forms';
import { useAppSelector } from '@/core/store';
import { selectPercentComplete } from '../slice/qnrSelectors';

type Props = {
  form: FieldPath;
  message: MessageDescriptor;
  /** Replaces the percentage that is calculated from the form's answers. */
  percentage?: number;
};

/** How far the questionnaire is answered, in words and as a bar. */
export function PercentComplete({ form, message, ...props }: Props) {
  const ofForm = useAppSelector(selectPercentComplete(form));
  const { percentage = ofForm } = props;
  const labelId = useId();
  return (
    <div>
      <span id={labelId}>
        <FormattedMessage {...message} values={{ percentage }} />
      </span>
      <LinearProgress variant="determinate" value={percentage} aria-labelledby={labelId} />
    </div>
  );
}

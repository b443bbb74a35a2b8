/*
 * Shows a running upload as a label with a percentage, a bar and a warning to stay on the page.
 * The remove button of the surrounding box serves as the cancel button.
 */
import LinearProgress from '@mui/material/LinearProgress';
import { styled } from '@mui/material/styles';
import { useId } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { mediaMessages } from './attachmentMessages';
import { RemovableFileContent } from './RemovableFileBox';

const Block = styled('div')({ width: '100%', maxWidth: 240, fontSize: '0.875rem' });

const Bar = styled(LinearProgress)(({ theme }) => ({
  height: 8,
  marginTop: 4,
  borderRadius: 4,
  backgroundColor: theme.palette.grey[300],
}));

/**
 * `progress` runs from 0 to 100. At 50 the label says 48%, because 47.5 is rounded up. While it is
 * undefined, the label has no number and the bar moves without showing an amount.
 */
type Props = { progress?: number; disabled?: boolean; onCancel: () => void };

export function UploadProgress({ progress, disabled, onCancel }: Props) {
  const { formatMessage, formatNumber } = useIntl();
  // Unique for each instance, so that with several uploads on a page each bar is named by its own
  // label.
  const labelId = useId();
  // A sent file counts as 95%. The server still has to process it.
  const percent =
    progress === undefined
      ? ''
      : formatNumber(Math.ceil((progress * 95) / 100) / 100, { style: 'percent' });
  return (
    <Block>
      <RemovableFileContent disabled={disabled} onRemove={onCancel}>
        <span
          id={labelId}
        >{`${formatMessage(mediaMessages.uploadingProgress)}... ${percent}`}</span>
        <Bar
          aria-labelledby={labelId}
          color="success"
          variant={progress === undefined ? 'indeterminate' : 'determinate'}
          value={progress}
        />
      </RemovableFileContent>
      <div data-qa-id="media-upload-warning">
        <FormattedMessage {...mediaMessages.uploadingWarning} />
      </div>
    </Block>
  );
}

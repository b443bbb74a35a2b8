import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import { useFieldErrors } from '@/core/forms';
import { BsStyleButton } from '@/ui';
import type { InputProps } from '../inputProps';
import { AttachmentLink } from './AttachmentLink';
import { attachmentMessages } from './attachmentMessages';
import { DropZone } from './DropZone';
import { FileGroup } from './FileGroup';
import { useAttachment } from './useAttachment';

const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.spacing(1, 2),
  overflowWrap: 'anywhere',
}));

/** An input for a file of any type: a button to choose a file, and the name of the chosen one. */
export function FileInput(props: InputProps) {
  const { model, disabled, controlProps } = props;
  const { attachment, onDrop, onRemove } = useAttachment(props);
  // A file that is too large fails validation, so even an optional question needs a remove button.
  const isTooLarge = useFieldErrors(model).includes('fileSize');
  const isClearable = Boolean(controlProps?.clearable) || isTooLarge;
  return (
    <FileGroup {...props}>
      <Row>
        <DropZone label={attachmentMessages.chooseFile} disabled={disabled} onDrop={onDrop} />
        {attachment && <AttachmentLink attachment={attachment} />}
        {attachment && isClearable && (
          <BsStyleButton disabled={disabled} onClick={onRemove}>
            <FormattedMessage {...attachmentMessages.removeFile} />
          </BsStyleButton>
        )}
      </Row>
    </FileGroup>
  );
}

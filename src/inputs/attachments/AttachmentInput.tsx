/*
 * Holds one file in the answer itself and shows one of two faces: a drop zone while there is no
 * file, or the file's name with a remove button. `useAttachment` supplies the current value and
 * the handlers that both faces call, so the faces keep no state.
 */
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import type { TextOrMessage } from '@/ui';
import type { InputProps } from '../inputProps';
import { AttachmentLink } from './AttachmentLink';
import { attachmentMessages, photoItemMessages } from './attachmentMessages';
import { DropZone } from './DropZone';
import { FileErrors } from './FileErrors';
import { FileGroup } from './FileGroup';
import { InputWithHelp } from './InputWithHelp';
import { RemovableFileBox } from './RemovableFileBox';
import { useAttachment } from './useAttachment';

type Props = InputProps & { accept?: string; label?: TextOrMessage; helpText?: ReactNode };

export function AttachmentInput(props: Props) {
  const { accept, label = attachmentMessages.attachFiles, helpText, disabled } = props;
  const { attachment, onDrop, onRemove } = useAttachment(props);
  // The title decides which face is shown, so a value without a title still offers the drop zone.
  const content = attachment?.title ? (
    <RemovableFileBox
      content={<AttachmentLink attachment={attachment} />}
      disabled={disabled}
      onRemove={onRemove}
    />
  ) : (
    <DropZone
      label={label}
      accept={accept}
      disabled={disabled}
      qaId="attachment-dropzone"
      onDrop={onDrop}
    />
  );
  // The group stays mounted while its content is swapped, which lets it catch the focus when the
  // button just used disappears.
  return (
    <FileGroup {...props}>
      <InputWithHelp content={content} helpText={helpText} />
      <FileErrors {...props} />
    </FileGroup>
  );
}

/** The photo input in a browser. The phone app has `CameraPhotoInput` instead. */
export const PhotoAttachmentInput = (props: InputProps) => (
  <AttachmentInput
    {...props}
    accept="image/*"
    label={attachmentMessages.photoLabel}
    helpText={<FormattedMessage {...photoItemMessages.helpText} />}
  />
);

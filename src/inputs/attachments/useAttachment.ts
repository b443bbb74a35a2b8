import { readDataUrl } from '@/core/browser';
import { typeValidators } from '@/questionnaire/validators';
import { appCommonMessages } from '@/ui';
import { formInputErrorMessages } from '../basics/formInputErrorMessages';
import { useDirectField } from '../basics/useDirectField';
import type { InputProps } from '../inputProps';
import { attachmentMessages } from './attachmentMessages';
import type { Drop } from './DropZone';
import { useToast } from './useToast';

/** A file that is kept in the answer itself. */
export type AttachmentValue = {
  /** A data URL. */
  data?: string;
  title?: string;
  size?: number;
  contentType?: string;
  creation?: string;
};

export function useAttachment(props: InputProps) {
  const { value: attachment, write } = useDirectField<AttachmentValue>(props);
  const toast = useToast();
  const attach = (record: AttachmentValue) =>
    write({ ...record, creation: new Date().toISOString() });

  const onDrop = async (drop: Drop) => {
    const { error } = appCommonMessages;
    if (drop.kind === 'several') return toast.error(error, formInputErrorMessages.uploadOne);
    if (drop.kind === 'rejected') return toast.error(error, formInputErrorMessages.fileType);

    const { name: title, size, type: contentType } = drop.file;
    const record = { title, size, contentType };
    // A file that is too large can never be submitted, and reading a long video into a data URL
    // would exhaust a phone's memory.
    if (!typeValidators.file.fileSize(record)) return attach(record);
    return readDataUrl(drop.file).then(
      (data) => attach({ data, ...record }),
      () => toast.error(error, attachmentMessages.unreadable),
    );
  };

  return { attachment, attach, onDrop, onRemove: () => write(null) };
}

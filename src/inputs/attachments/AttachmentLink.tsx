import { styled } from '@mui/material/styles';
import type { AttachmentValue } from './useAttachment';

export const FileLink = styled('a')(({ theme }) => ({ color: theme.palette.primary.main }));

/** Downloads the file. The stored `data` may be any string, so only a data URL becomes a link. */
export function AttachmentLink({ attachment: { data, title } }: { attachment: AttachmentValue }) {
  const attributes = { title, 'data-qa-id': 'attachment-title' };
  return data?.startsWith('data:') ? (
    <FileLink {...attributes} href={data} download={title}>
      {title}
    </FileLink>
  ) : (
    <span {...attributes}>{title}</span>
  );
}

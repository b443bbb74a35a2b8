/*
 * Loads a document by its id and shows it as a link, with either its title or a thumbnail as the
 * content. The title comes from the query and the address needs the download token as well, so the
 * two can be available at different times. Each state, including loading and failure, renders a
 * remove button.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import { selectDownloadToken } from '@/core/downloadToken';
import { documentReferenceEndpoints } from '@/core/endpoints';
import { documentReferenceResource, useResourceQuery } from '@/core/query';
import { useAppSelector } from '@/core/store';
import { DocumentReference } from '@/fhir';
import { appCommonMessages, FilePreviewFailed } from '@/ui';
import { FileLink } from './AttachmentLink';
import { RemovableFileBox, RemovableFileContent } from './RemovableFileBox';

export const FileThumbnail = styled('img')(({ theme }) => ({
  boxSizing: 'border-box',
  width: '100%',
  padding: theme.spacing(2),
}));

type Props = {
  id: string;
  /** Shown when the document has no title. */
  fileName?: string;
  onRemove: () => void;
  disabled?: boolean;
  qaId?: string;
  showThumbnail?: boolean;
  bgColour?: string;
};

/** A stored document as a link that can be removed. */
export function DocumentTitleLink({
  id,
  fileName,
  qaId,
  showThumbnail,
  bgColour,
  ...removable
}: Props) {
  const token = useAppSelector(selectDownloadToken());
  const { data, loading } = useResourceQuery(documentReferenceResource, { variables: { id } });
  // Stays empty until the document has arrived. A document without a title takes `fileName`, and
  // if that is missing too, it ends in the failure branch below.
  const title = data && (new DocumentReference(data).title || fileName);

  if (!title) {
    return loading ? (
      <RemovableFileBox
        {...removable}
        content={<FormattedMessage {...appCommonMessages.loadingDotDotDot} />}
      />
    ) : (
      <RemovableFileContent {...removable}>
        <FilePreviewFailed />
      </RemovableFileContent>
    );
  }

  // Without a token there is no address, and the title is shown as plain text.
  const url = token && documentReferenceEndpoints.view(id, title, token);
  const content = url ? (
    <FileLink
      href={url}
      title={title}
      target="_blank"
      rel="noopener noreferrer"
      download={title}
      data-qa-id={qaId}
    >
      {showThumbnail ? <FileThumbnail src={url} alt={title} /> : title}
    </FileLink>
  ) : (
    <span data-qa-id={qaId}>{title}</span>
  );
  // `bgColour` applies only here, so the loading and failure states keep their usual background.
  return <RemovableFileBox {...removable} content={content} bgColour={bgColour} />;
}

import { styled } from '@mui/material/styles';
import { selectDownloadToken } from '@/core/downloadToken';
import { documentReferenceEndpoints } from '@/core/endpoints';
import { documentReferenceResource, useResourceQuery } from '@/core/query';
import { useAppSelector } from '@/core/store';
import { DocumentReference, DocumentReferenceFormatCode } from '@/fhir';
import * as glyphs from '../icons/glyphs';
import { CenteringBox } from '../layout/CenteringBox';
import { LoadingSpinner } from '../status/LoadingSpinner';
import { inForcedColours } from '../theme/forcedColours';
import { FilePreviewFailed } from './FilePreviewFailed';
import { PdfCard } from './PdfCard';
import { Picture } from './Picture';

const AudioPlayer = styled('audio')({
  // In a dark high-contrast palette, the browser draws the black icons of its buttons on black.
  [inForcedColours]: {
    '&::-webkit-media-controls-play-button, &::-webkit-media-controls-mute-button': {
      forcedColorAdjust: 'none',
      borderRadius: '50%',
      backgroundColor: 'white',
    },
  },
});

type Props = {
  id: string;
  /** Format code of the rendition to show. */
  format?: string;
  /** Alternative text instead of the file's own title. Empty for a decorative image. */
  altText?: string;
  /** Shows a message if the file cannot be loaded. Defaults to false if `altText` is empty. */
  showsFailure?: boolean;
  className?: string;
};

/** Shows a stored picture, film, recording or PDF. */
export function DocumentReferenceViewer(props: Props) {
  const { id, format = DocumentReferenceFormatCode.file, altText, className } = props;
  const { showsFailure = altText !== '' } = props;
  const token = useAppSelector(selectDownloadToken());
  const { data, error } = useResourceQuery(documentReferenceResource, { variables: { id } });
  const failure = showsFailure ? <FilePreviewFailed /> : null;
  if (error && !data) return failure;

  const document = new DocumentReference({ content: data?.content });
  const { attachment } =
    document.findContentByFormat({ code: format }) ?? document.content?.[0] ?? {};
  if (!attachment) {
    if (data) return failure;
    return (
      <CenteringBox hCenter vCenter>
        <LoadingSpinner />
      </CenteringBox>
    );
  }

  const { contentType = '', url, title } = attachment;
  const viewUrl = (formatCode: string) =>
    token &&
    documentReferenceEndpoints.view(data?.id ?? id, data?.description ?? '', token, formatCode);
  const address = viewUrl(format) || url;
  if (contentType.includes('video/')) {
    // biome-ignore lint/a11y/useMediaCaption: stored films come without captions.
    return <video className={className} src={url} controls />;
  }
  if (contentType.includes('audio/')) {
    return <AudioPlayer className={className} src={url} controls />;
  }
  if (contentType === 'application/pdf') {
    const thumbnail =
      viewUrl(DocumentReferenceFormatCode.thumbnail) || document.thumbnail?.attachment?.url;
    return <PdfCard className={className} address={address} thumbnail={thumbnail} title={title} />;
  }
  return (
    <Picture className={className} src={address} alt={altText ?? title} icon={glyphs.image}>
      {failure}
    </Picture>
  );
}

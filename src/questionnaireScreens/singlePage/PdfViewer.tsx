/*
 * Embeds the viewer page in an iframe and passes it the document's address in the query. If the
 * address is rejected, the type is not PDF, or the viewer page reports a failure by message,
 * `NoPreview` is shown instead.
 */
import { styled } from '@mui/material/styles';
import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { stringifyQuery } from '@/core/query';
import { runtimeConfig } from '@/core/settings';
import { documentHref } from './documentHref';
import { NoPreview } from './NoPreview';
import { singlePageMessages } from './singlePageMessages';
import { viewerFailed } from './viewerPage/viewerFailed';

const Frame = styled('iframe')({ display: 'block', width: '100%', height: '100%', border: 0 });

type Props = { url?: string; contentType?: string; style?: CSSProperties; className?: string };

/** Shows a PDF in the app's own viewer page, because some web views cannot display PDFs. */
export function PdfViewer({ url, contentType, style, className }: Props) {
  const { formatMessage } = useIntl();
  const frame = useRef<HTMLIFrameElement>(null);
  // Holds the URL that failed, not a flag, so a different `url` gets a fresh try without a reset.
  const [failedUrl, setFailedUrl] = useState<string>();

  useEffect(() => {
    const hear = ({ source, data }: MessageEvent) => {
      // Other windows can post messages here too, so the sender must be this iframe.
      if (source === frame.current?.contentWindow && data === viewerFailed) setFailedUrl(url);
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [url]);

  // Undefined for a rejected address, in which case `NoPreview` has no download link. An HTTPS
  // image keeps its link although it is not previewed.
  const file = documentHref(url);
  if (!file || contentType !== 'application/pdf' || failedUrl === url) {
    return <NoPreview url={file} />;
  }
  return (
    <div className={className} style={style}>
      <Frame
        ref={frame}
        title={formatMessage(singlePageMessages.viewerTitle)}
        src={viewerAddress(file)}
      />
    </div>
  );
}

function viewerAddress(file: string): string {
  const { APP_ID, API_ENDPOINT, PDF_VIEWER_PATH, TRELVO3_PDF_VIEWER_PATH } = runtimeConfig.settings;
  const path = APP_ID === 'trelvo3' ? TRELVO3_PDF_VIEWER_PATH : PDF_VIEWER_PATH;
  // The query encoding keeps a file address with its own `?x=1&y=2` together as one `file` value.
  return `${path}?${stringifyQuery({ allowedorigin: API_ENDPOINT, file })}`;
}

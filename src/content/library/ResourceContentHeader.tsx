import useMediaQuery from '@mui/material/useMediaQuery';
import { hasShareSheet, ShareButton, shareUrl } from '@/shell/sharing';
import { TitleBar } from '../feedWidgets';
import { buildCompositionUrl } from './compositionTree';

const shorten = (title: string) => (title.length > 30 ? `${title.slice(0, 27)}...` : title);

export function ResourceContentHeader({ id, title = '' }: { id: string; title?: string }) {
  const isNarrow = useMediaQuery((theme) => theme.breakpoints.down('sm'));
  return (
    <TitleBar title={isNarrow ? shorten(title) : title}>
      <ShareButton
        shareURL={shareUrl(buildCompositionUrl(id))}
        linkIcon={!hasShareSheet()}
        analyticsPayload={{ title, compositionReference: `Composition/${id}` }}
      />
    </TitleBar>
  );
}

/*
 * Draws the title bar of a library page with a button that shares the page's URL. Only the visible
 * title is shortened on narrow screens, while analytics gets the full one.
 */
import { styled } from '@mui/material/styles';
import useMediaQuery from '@mui/material/useMediaQuery';
import { hasShareSheet, ShareButton, shareUrl } from '@/shell/sharing';
import { TitleBar } from '../feedWidgets';
import { buildCompositionUrl } from './compositionTree';

// Smaller than the titles of other screens, since the title of a library page is longer.
const Title = styled('span')({ display: 'block', fontSize: '1.125rem', lineHeight: '1.375rem' });

/**
 * 30 characters stay whole, while 31 become 27 plus three dots, which is 30 again.
 */
const shorten = (title: string) => (title.length > 30 ? `${title.slice(0, 27)}...` : title);

export function ResourceContentHeader({ id, title = '' }: { id: string; title?: string }) {
  const isNarrow = useMediaQuery((theme) => theme.breakpoints.down('sm'));
  return (
    <TitleBar title={<Title>{isNarrow ? shorten(title) : title}</Title>}>
      <ShareButton
        shareURL={shareUrl(buildCompositionUrl(id))}
        linkIcon={!hasShareSheet()}
        analyticsPayload={{ title, compositionReference: `Composition/${id}` }}
      />
    </TitleBar>
  );
}

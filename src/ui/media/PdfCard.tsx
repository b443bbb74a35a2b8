/*
 * Draws a bordered card for a PDF: a link around its thumbnail, with the title below if there is
 * one. The link passes its address through `safeHref` and opens in a new tab. Without a title its
 * accessible name is "PDF", since the picture then has no alternative text, and without a
 * thumbnail the PDF icon is drawn.
 */
import { styled } from '@mui/material/styles';
import { safeHref } from '@/core/safety';
import * as glyphs from '../icons/glyphs';
import { focusRing } from '../theme/focusRing';
import { Picture } from './Picture';

const Box = styled('div')(({ theme }) => ({
  border: `2px solid ${theme['default-border-colour']}`,
}));

const Thumbnail = styled('a')(({ theme }) => ({
  display: 'block',
  padding: 20,
  backgroundColor: theme['default-secondary-background-colour'],
  '&:focus-visible': focusRing(theme),
}));

const Title = styled('p')(({ theme }) => ({
  margin: 0,
  padding: 10,
  borderTop: `2px solid ${theme['default-border-colour']}`,
}));

type Props = { address?: string; thumbnail?: string; title?: string; className?: string };

export const PdfCard = ({ address, thumbnail, title, className }: Props) => (
  <Box className={className}>
    <Thumbnail
      href={safeHref(address)}
      target="_blank"
      rel="noreferrer noopener"
      aria-label={title ?? 'PDF'}
    >
      <Picture src={thumbnail} alt={title} icon={glyphs.filePdf} />
    </Thumbnail>
    {title && <Title>{title}</Title>}
  </Box>
);

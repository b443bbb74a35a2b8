/*
 * Removes the outer margins of rendered markdown and can cut each paragraph to one line with an
 * ellipsis.
 */
import { styled } from '@mui/material/styles';
import { MarkdownRenderer } from './MarkdownRenderer';

/** Markdown without space around it, for labels. */
export const MarkdownContent = styled(MarkdownRenderer, {
  // Without this filter, `MarkdownRenderer` would collect the prop among its link rules.
  shouldForwardProp: (name) => name !== 'overflowEllipsis',
})<{ overflowEllipsis?: boolean }>(({ overflowEllipsis }) => ({
  '& p:first-of-type, & ul:first-of-type, & ol:first-of-type': { marginTop: 0 },
  '& p:last-of-type, & ul:last-of-type, & ol:last-of-type': { marginBottom: 0 },
  '& p': overflowEllipsis && {
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
  },
}));

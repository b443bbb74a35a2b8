/*
 * Fills the shared update card with a plain title and the item's Markdown content, whose links
 * stay usable beside the link that covers the card.
 */
import { styled } from '@mui/material/styles';
import type { FeedItem } from '@/feed';
import { KitText, MarkdownRenderer } from '@/ui';
import { UpdateCardFrame } from './UpdateCardFrame';

const Title = styled('div')(({ theme }) => ({
  fontSize: '1rem',
  fontWeight: theme.typography.fontWeightMedium,
}));

/**
 * The clamp applies to each paragraph separately, so content with two paragraphs can show up to
 * six lines.
 */
const Content = styled(MarkdownRenderer)(({ theme }) => ({
  '& p': {
    display: '-webkit-box',
    margin: theme.spacing(0.5, 0, 0),
    overflow: 'hidden',
    color: theme.palette.text.secondary,
    fontSize: '0.875rem',
    WebkitBoxOrient: 'vertical',
    WebkitLineClamp: 3,
  },
  // Keeps the links of the text above the link that covers the whole card.
  '& a': { position: 'relative' },
}));

type Props = { item: FeedItem; focus: boolean };

/**
 * The content is marked as interactive because its Markdown may hold links that screen readers
 * must reach.
 */
export const LegacyUpdateFeedItemCard = ({ item, focus }: Props) => (
  <UpdateCardFrame
    item={item}
    focus={focus}
    title={
      <Title>
        <KitText text={item.title} />
      </Title>
    }
    content={<Content source={item.content ?? ''} escapeHtml={false} openLinksInNewTab />}
    isContentInteractive
  />
);

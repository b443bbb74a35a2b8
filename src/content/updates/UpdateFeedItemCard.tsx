/*
 * Renders one update inside `UpdateCardFrame`, with its title, optional content and a menu that
 * loads on demand. Search data is turned into match positions for title and text, and
 * `HighlightedText` receives these. All remaining props, including `item`, go to the frame
 * unchanged.
 */
import { styled } from '@mui/material/styles';
import { LazyComponent } from '@/core/routing';
import type { FeedItem } from '@/feed';
import { BodyText, SmallText } from '@/ui';
import { HighlightedText, matchPositions, type SearchHit } from '../searchHighlights';
import { UpdateCardFrame } from './UpdateCardFrame';

// Loaded on demand, because only search results show the menu.
const loadMenu = () => import('./UpdateFeedItemMenu');

const Title = styled('div')(({ theme }) => ({ '& p': { marginBottom: theme.spacing(0.75) } }));

type Props = {
  item: FeedItem;
  focus?: boolean;
  hideMenuButton?: boolean;
  /** The searched text. If `searchResult` is given too, the card highlights the matched words. */
  searchText?: string;
  searchResult?: SearchHit<FeedItem>;
  onClick?: (item: FeedItem) => void;
};

export function UpdateFeedItemCard({ hideMenuButton, searchText, searchResult, ...card }: Props) {
  const { title, content } = card.item;
  // Without a searched text the hit is ignored, so both position lists stay empty and nothing is
  // highlighted. An empty string counts as no search.
  const hit = searchText ? searchResult : undefined;
  const titlePositions = hit ? matchPositions(hit, 'title') : [];
  // These positions also decide `light`: a match in the title alone leaves it false.
  const textPositions = hit ? matchPositions(hit, 'text') : [];
  return (
    <UpdateCardFrame
      {...card}
      title={
        <Title>
          <BodyText text={<HighlightedText content={title} positions={titlePositions} />} />
        </Title>
      }
      content={
        content && (
          <SmallText
            light={textPositions.length > 0}
            text={<HighlightedText content={content} positions={textPositions} />}
          />
        )
      }
      menu={
        !hideMenuButton && <LazyComponent loadComponent={loadMenu} hideLoading item={card.item} />
      }
    />
  );
}

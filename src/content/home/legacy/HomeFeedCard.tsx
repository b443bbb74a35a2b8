/*
 * Draws one feed item as a card that can be pressed, moved with a button or swiped to the archive.
 * The card keeps no state: the list passes in the tab and the read mark, and the store supplies
 * the assigned time. If the item has a link, screen readers get one summary sentence and the
 * visible parts are hidden from them; otherwise they read the visible parts directly.
 */
import { styled } from '@mui/material/styles';
import visuallyHidden from '@mui/utils/visuallyHidden';
import { type IntlShape, type MessageDescriptor, useIntl } from 'react-intl';
import type { RootState } from '@/core/store';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { FeedItem } from '@/feed';
import { feedRegionLabel } from '@/shell/feedParts';
import { markFeedItemUnread, selectFeedItemMeta } from '@/state';
import {
  formatMessageOrString,
  glyphs,
  InheritColourIcon,
  KitText,
  largeTextOnPhone,
  MarkdownRenderer,
} from '@/ui';
import {
  FeedCard,
  FeedCardBody,
  FeedCardMedia,
  FeedLinkIcon,
  FeedPriorityIcon,
  type FeedStatus,
} from '../../feedCards';
import { homeMessages } from '../homeMessages';
import { SwipeAway } from './SwipeAway';
import { TaskMoveButton } from './TaskMoveButton';

/**
 * Border and shadow belong to this frame, since the FeedCard inside is square and has no
 * elevation.
 */
const Frame = styled('div')(({ theme }) => ({
  margin: theme.spacing(2, 0),
  border: `1px solid ${theme.palette.gray.medium}`,
  boxShadow: theme.shadows[3],
}));

const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  gap: theme.spacing(2),
  justifyContent: 'space-between',
  // Leaves room for the button in the corner of the card.
  paddingInlineEnd: '1.5rem',
  // The picture stands above the text, and leaves it the whole width.
  [largeTextOnPhone]: { flexDirection: 'column-reverse' },
}));

// Without `minWidth`, a wide table in the text would make the card wider than the phone.
const Words = styled('div')({ minWidth: 0 });

/**
 * The bold rule applies when an ancestor has the class unopened, which the frame gets while the
 * item is unread. Caption relies on the same class, so renaming it means changing all three
 * places.
 */
const Title = styled('h2')({
  margin: 0,
  fontSize: '1.25rem',
  fontWeight: 500,
  lineHeight: 1.6,
  letterSpacing: '0.0075em',
  '.unopened &': { fontWeight: 'bold' },
});

const Content = styled('div')(({ theme }) => ({ color: theme.palette.gray.mediumDark }));

const Caption = styled('div')(({ theme }) => ({
  display: 'flex',
  gap: theme.spacing(1),
  alignItems: 'center',
  marginTop: theme.spacing(1),
  fontSize: '0.75rem',
  '.unopened &': { fontWeight: 'bold' },
}));

/**
 * A priority that is not listed here, or is missing, is read out as Normal by the summary.
 */
const priorityNames: Partial<Record<string, MessageDescriptor>> = {
  critical: homeMessages.priorityCritical,
  urgent: homeMessages.priorityUrgent,
};

/**
 * Without a time, today's date is used. That matters only for the summary, because the visible
 * caption is left out when no time is assigned. In US English, 5 January 2021 becomes "January 05,
 * 2021" with long and "Jan 05, 2021" with short.
 */
const formatDay = (intl: IntlShape, time: string | undefined, month: 'long' | 'short') =>
  intl.formatDate(time ?? Date.now(), { month, day: '2-digit', year: 'numeric' });

/** The text of the whole card for screen readers, which skip its visible parts. */
function Summary({ item, assigned }: { item: FeedItem; assigned?: string }) {
  const intl = useIntl();
  const { priority, title, content, region } = item;
  // The order here is the order in which the card is read out.
  const parts = [
    formatMessageOrString(intl, priorityNames[priority ?? ''] ?? homeMessages.priorityNormal),
    title,
    content,
    formatDay(intl, assigned, 'long'),
    formatMessageOrString(intl, feedRegionLabel(region)),
  ];
  // Empty parts are dropped before joining, so an item without content does not leave a stray full
  // stop between its title and its date.
  return <span style={visuallyHidden}>{parts.filter(Boolean).join('. ')}</span>;
}

type Props = {
  item: FeedItem;
  /** The card stands on the Archive tab. */
  complete: boolean;
  hasBeenRead: boolean;
  /**
   * Works in both directions, to the archive and back.
   */
  onButtonClick: () => void;
  /**
   * Only archives. Swiping is blocked on the Archive tab, so this is meant for active items.
   */
  onSwipe: () => void;
};

export function HomeFeedCard({ item, complete, hasBeenRead, onButtonClick, onSwipe }: Props) {
  const { id, guid, title, content, link, media, priority, region } = item;
  const intl = useIntl();
  const dispatch = useAppDispatch();
  // An item without an entry in the store has no assigned time, and its card then shows no
  // priority, date or region.
  const assigned = useAppSelector((root: RootState) => selectFeedItemMeta(root)[guid]?.assigned);
  const feedStatus: FeedStatus = complete ? 'archive' : 'active';

  // The summary and aria-hidden both depend on the link and must change together. With only one of
  // them, a screen reader would hear the text twice or not at all.
  return (
    <SwipeAway
      panel={<KitText text={homeMessages.tabLabelArchive} />}
      onSwipe={onSwipe}
      isBlocked={complete}
    >
      <Frame id={String(id)} className={hasBeenRead ? undefined : 'unopened'}>
        <FeedCard
          hover
          square
          elevation={0}
          link={link}
          onClick={() => dispatch(markFeedItemUnread(guid))}
          RightActionArea={
            <TaskMoveButton feedStatus={feedStatus} onTaskMoveButtonClick={onButtonClick} />
          }
        >
          <FeedCardBody>
            {link && <Summary item={item} assigned={assigned} />}
            <div aria-hidden={Boolean(link)}>
              <Row>
                <Words>
                  <Title>
                    <FeedLinkIcon item={item} bold={!hasBeenRead} /> <KitText text={title} />
                  </Title>
                  {content && (
                    <Content>
                      <MarkdownRenderer
                        source={content}
                        escapeHtml={false}
                        openLinksInNewTab
                        // If the whole card is a link, its text must not contain links.
                        linkRenderer={link ? ({ children }) => children : undefined}
                      />
                    </Content>
                  )}
                </Words>
                <FeedCardMedia
                  variant="rounded"
                  src={media?.url}
                  alt={media?.alternativeText ?? ''}
                  aria-hidden
                >
                  <InheritColourIcon icon={glyphs.image} />
                </FeedCardMedia>
              </Row>
              {assigned && (
                <Caption>
                  <FeedPriorityIcon priority={priority} />
                  <span>{formatDay(intl, assigned, 'short')}</span>
                  <span aria-hidden>●</span>
                  <KitText text={feedRegionLabel(region)} />
                </Caption>
              )}
            </div>
          </FeedCardBody>
        </FeedCard>
      </Frame>
    </SwipeAway>
  );
}

/*
 * Draws the frame of an update card: picture, author, priority, date, title and content, plus an
 * optional menu below them. The item's link is checked first, and whether it can be used decides
 * both the hover effect and what screen readers get. A click goes through the native bridge, which
 * receives the caller's handler as a callback.
 */
import { styled } from '@mui/material/styles';
import type { MouseEvent, ReactNode } from 'react';
import { nativeBridge } from '@/core/native';
import { safeHref } from '@/core/safety';
import type { FeedItem } from '@/feed';
import { isSystemFontEnlarged } from '@/shell/branding';
import { useIsSmallScreen } from '@/shell/widgets';
import { CaptionText, glyphs, Heading3, InheritColourIcon, KitLink } from '@/ui';
import { FeedCard, FeedCardBody, FeedCardMedia, FeedPriorityIcon } from '../feedCards';
import { PublishedAt, useInitialFocus } from '../feedWidgets';

/**
 * While anything inside has the focus, the card directly below this element is tinted.
 */
const Box = styled('article')(({ theme }) => ({
  overflowWrap: 'anywhere',
  '&:focus-within > div': { backgroundColor: theme.palette.secondary.light },
}));

/**
 * A minimum width of 0 lets the row shrink below the width of its content.
 */
const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  flexGrow: 1,
  gap: theme.spacing(1.5),
  minWidth: 0,
}));

const AuthorRow = styled('div')({ display: 'flex', alignItems: 'center', '& h3': { margin: 0 } });

const PriorityMark = styled('span')({
  display: 'flex',
  marginInlineStart: 'auto',
  fontSize: '0.78rem',
});

/**
 * The pseudo-element fills the nearest positioned ancestor, which makes the whole card clickable.
 * The link itself must stay unpositioned, or the area would shrink to its text. The focus outline
 * is drawn on the same area.
 */
const CoveringLink = styled(KitLink)(({ theme }) => ({
  color: theme.palette.text.primary,
  textDecoration: 'none',
  'a&::after': { content: '""', position: 'absolute', inset: 0 },
  '&:focus-visible': { outline: 0, boxShadow: 'none' },
  '&:focus-visible::after': {
    outline: `2px solid ${theme['button-boolean-focus']}`,
    outlineOffset: -2,
  },
}));

const twitterBlue = '#1DA1F2';
/**
 * Subdomains of any depth match, but a host that merely ends in the same letters does not, because
 * each prefix must close with a dot. A missing link is no tweet.
 */
const isTweet = (link: FeedItem['link']) =>
  /^https?:\/\/([\w-]+\.)*twitter\.com(\/|$)/i.test(link ?? '');

function AuthorName({ item: { author, link } }: { item: FeedItem }) {
  return (
    <>
      {author?.name}
      {isTweet(link) && (
        <span className="twitterFeedIcon" style={{ color: twitterBlue, whiteSpace: 'nowrap' }}>
          &nbsp;
          <InheritColourIcon icon={glyphs.twitter} />
        </span>
      )}
    </>
  );
}

/**
 * The order is the reading order of the link's name. Each entry must match an id suffix used
 * below: for item 42, the name starts with 42-author and 42-date.
 */
const labelParts = ['author', 'date', 'title', 'content', 'link'];

type Props = {
  item: FeedItem;
  title: ReactNode;
  content: ReactNode;
  /** The content may hold links, so screen readers must be able to enter it. */
  isContentInteractive?: boolean;
  /**
   * Rendered after the row and outside the covering link.
   */
  menu?: ReactNode;
  /** Whether the card's link gets the focus on mount. Later changes have no effect. */
  focus?: boolean;
  onClick?: (item: FeedItem) => void;
};

/**
 * The common parts of the new and the legacy update card. One link covers the whole card, and all
 * texts of the card are its accessible name.
 */
export function UpdateCardFrame(props: Props) {
  const { item, title, content, isContentInteractive, menu, focus, onClick } = props;
  const { id, author, priority, pubDate } = item;
  // The hook must stay on the left: behind `&&` it would be skipped in some renders, which React
  // forbids.
  const isStacked = useIsSmallScreen() && isSystemFontEnlarged();
  const link = useInitialFocus<HTMLAnchorElement>(focus);

  // A link that is rejected or absent becomes an empty string, which turns off the hover effect
  // and leaves the texts visible to screen readers.
  const href = safeHref(item.link) ?? '';
  // If the card has a link, screen readers read the card's texts as the name of the link, so the
  // texts themselves are hidden from screen readers.
  const labelPart = (name: string) => ({ id: `${id}-${name}`, 'aria-hidden': Boolean(href) });
  // The handler is not called here directly but handed to the bridge, along with the item.
  const open = (event: MouseEvent) =>
    nativeBridge.openExternalLink(event, href, () => onClick?.(item));

  // For interactive content, the later `aria-hidden` overrides the one from `labelPart`, so the
  // order of the two spreads matters. Hidden texts can still name the link, because
  // `aria-labelledby` may refer to hidden elements.
  return (
    <Box id={String(id)}>
      <FeedCard elevation={0} square hover={Boolean(href)}>
        <Row style={{ flexDirection: isStacked ? 'column' : 'row' }}>
          <FeedCardMedia src={author?.profileImage?.url} alt="">
            <InheritColourIcon icon={glyphs.newspaper} size="lg" />
          </FeedCardMedia>
          <FeedCardBody>
            {author?.name && (
              <AuthorRow {...labelPart('author')}>
                <Heading3 text={<AuthorName item={item} />} />
                <PriorityMark>
                  <FeedPriorityIcon priority={priority} />
                </PriorityMark>
              </AuthorRow>
            )}
            <div {...labelPart('date')}>
              <CaptionText text={<PublishedAt date={pubDate} />} />
            </div>
            <CoveringLink
              ref={link}
              id={`${id}-link`}
              to={href}
              aria-labelledby={labelParts.map((name) => `${id}-${name}`).join(' ')}
              onClick={open}
            >
              {item.title && <div {...labelPart('title')}>{title}</div>}
            </CoveringLink>
            <div {...labelPart('content')} {...(isContentInteractive && { 'aria-hidden': false })}>
              {content}
            </div>
          </FeedCardBody>
        </Row>
        {menu}
      </FeedCard>
    </Box>
  );
}

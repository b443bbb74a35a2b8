/*
 * Shows one post as a card with its text, its age and a heart button next to the number of likes.
 * The card keeps no like state of its own: the state and the count come in as props, and a tap
 * only calls `onLike` or `onUnlike`. The parent then passes new values, which swap the outlined
 * heart for the filled one.
 */
import Card from '@mui/material/Card';
import IconButton from '@mui/material/IconButton';
import { keyframes, styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { BodyText, CaptionText, focusRing, glyphs, InheritColourIcon } from '@/ui';
import { useInitialFocus } from '../feedWidgets';
import { kindnessMessages } from './kindnessMessages';
import type { Kindness } from './kindnessResources';
import { RelativeTime } from './RelativeTime';

const grow = keyframes({ from: { transform: 'scale(0.4)' }, to: { transform: 'scale(1.1)' } });

/**
 * The animation runs when this icon mounts. That is when `like` turns true, but also when a card
 * first appears with a post that is liked already.
 */
const FilledHeart = styled(InheritColourIcon)(({ theme }) => ({
  color: theme.palette.error.main,
  animation: `${grow} 0.25s ease-out`,
  '@media (prefers-reduced-motion: reduce)': { animation: 'none' },
}));

const HeartButton = styled(IconButton)(({ theme }) => ({
  width: 44,
  height: 44,
  color: theme.palette.gray.dark,
  '&:hover, &:focus-visible': { backgroundColor: theme.palette.gray.lightest },
  '&:hover': { boxShadow: theme.palette.action.hoverRing },
  '&:focus-visible': focusRing(theme),
}));

/**
 * Being a label around the button, it makes a tap on the count work like a tap on the heart.
 */
const LikeLabel = styled('label')(({ theme }) => ({
  display: 'inline-flex',
  alignItems: 'center',
  marginInlineStart: theme.spacing(-1.5),
  fontSize: '0.875rem',
  cursor: 'pointer',
}));

/** Anybody may post, and 300 line breaks would push the other posts off the screen. */
const withoutBlankLines = (text: string) => text.trim().replace(/\n\s*\n/g, '\n');

type LikeProps = { like?: boolean; onLike: () => void; onUnlike: () => void };

/**
 * The button's accessible name joins count and state: 3 likes on a post that the user has not
 * liked give "3 likes, like".
 */
function KindnessLikeButton({ like, count, onLike, onUnlike }: LikeProps & { count: number }) {
  const { formatMessage } = useIntl();
  const likes = formatMessage(kindnessMessages.likeCount, { count });
  return (
    <LikeLabel>
      <HeartButton
        size="small"
        disableFocusRipple
        aria-label={`${likes}, ${formatMessage(kindnessMessages[like ? 'liked' : 'like'])}`}
        aria-live="polite"
        onClick={like ? onUnlike : onLike}
      >
        {like ? (
          <FilledHeart icon={glyphs.heartSolid} />
        ) : (
          <InheritColourIcon icon={glyphs.heart} />
        )}
      </HeartButton>
      {likes}
    </LikeLabel>
  );
}

/**
 * `pre-line` keeps the line breaks within a post, and `anywhere` wraps a long word that would
 * otherwise widen the card.
 */
const Post = styled(Card)(({ theme }) => ({
  marginBlock: theme.spacing(2),
  padding: theme.spacing(2, 2, 0.5),
  borderColor: theme.palette.gray.light,
  overflowWrap: 'anywhere',
  whiteSpace: 'pre-line',
  '&:focus-visible': focusRing(theme),
  '& p': { marginBottom: theme.spacing(0.75) },
}));

type Props = LikeProps & { kindness: Kindness; focus?: boolean };

export function KindnessCard({ kindness, focus, ...likeProps }: Props) {
  // The `tabIndex` of -1 lets code focus the card through this ref without adding a stop to the
  // tab order.
  const card = useInitialFocus<HTMLDivElement>(focus);
  // The article is named by its own text through this id. It is the bare post number, so no other
  // element on the page may use the same one.
  const id = String(kindness.id);
  return (
    <Post ref={card} tabIndex={-1} variant="outlined" role="article" aria-labelledby={id}>
      <BodyText id={id} text={withoutBlankLines(kindness.text)} />
      <CaptionText text={<RelativeTime value={kindness.created_at} />} />
      <KindnessLikeButton {...likeProps} count={kindness.likeCount} />
    </Post>
  );
}

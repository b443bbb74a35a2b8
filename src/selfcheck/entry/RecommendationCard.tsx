/*
 * Draws a link card for one feed item, in one of two layouts chosen by the `appUpgrade` feature.
 * The upgraded layout reduces the title to plain text, the other renders its Markdown. Both show
 * the item's picture, if it has one, over a background colour derived from it. The line with time
 * and author appears only if the caller passed the time of a check.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage, useIntl } from 'react-intl';
import { useAppSelector } from '@/core/store';
import type { FeedItem } from '@/feed';
import {
  feedRegionLabel,
  recommendationCardMessages,
  useImageBackgroundColour,
} from '@/shell/feedParts';
import { selectAppUpgrade } from '@/state';
import {
  BodyText,
  focusRing,
  formatMessageOrString,
  KitLink,
  MarkdownRenderer,
  removeMarkdown,
  SmallText,
} from '@/ui';
import { formatAsOf } from '../status';

/**
 * The flag only steers the styles. Without the filter it would be passed on to `KitLink` as a
 * prop.
 */
const Card = styled(KitLink, { shouldForwardProp: (name) => name !== 'isUpgraded' })<{
  isUpgraded: boolean;
}>(({ theme, isUpgraded }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: theme.spacing(2),
  margin: theme.spacing(2, 0),
  padding: theme.spacing(2),
  border: `1px solid ${theme.palette.gray.medium}`,
  borderRadius: isUpgraded ? 20 : 0,
  boxShadow: theme.shadows[3],
  color: 'inherit',
  textAlign: 'start',
  textDecoration: 'none',
  '@media (hover: hover)': { '&:hover': { backgroundColor: theme.palette.gray.lightest } },
  '&:focus-visible': focusRing(theme),
  [theme.breakpoints.down('sm')]: { flexDirection: 'column' },
}));

const Picture = styled('img')({
  flexShrink: 0,
  width: '5.5em',
  height: '4em',
  borderRadius: 4,
  objectFit: 'cover',
});

/**
 * The selector names the descendants as well, so that elements made by the Markdown renderer don't
 * keep a colour of their own.
 */
const LegacyText = styled('div')({ '&, & *': { color: '#003a82' } });
const Caption = styled('small')({ display: 'block', marginBottom: '1em' });

type Props = {
  recommendation: FeedItem;
  /** Time of the check that led to the recommendation. */
  assignedDateTime?: string;
};

/** Shows the title of the last recommendation and links to its full text. */
export function RecommendationCard({ recommendation, assignedDateTime }: Props) {
  const intl = useIntl();
  const isUpgraded = useAppSelector(selectAppUpgrade);
  const { title, media, region } = recommendation;
  // Called even without media, then with undefined, because hooks must run on every render.
  const backgroundColor = useImageBackgroundColour(media?.url);
  // A missing or empty time makes this falsy, which hides the whole line, author included.
  const asOf = assignedDateTime && formatAsOf(intl, assignedDateTime, 'numeric');
  const author = formatMessageOrString(intl, feedRegionLabel(region));
  return (
    <Card
      to="/recommendation?from=recommendationCard"
      isUpgraded={isUpgraded}
      sx={{ backgroundColor }}
    >
      {media && <Picture src={media.url} alt={media.alternativeText ?? ''} />}
      {isUpgraded ? (
        <div>
          <BodyText bold text={recommendationCardMessages.cardTitle} />
          <SmallText text={removeMarkdown(title)} />
          {asOf && <SmallText text={`${asOf} • ${author}`} />}
        </div>
      ) : (
        <LegacyText>
          <Caption>
            <FormattedMessage {...recommendationCardMessages.cardTitle} />
          </Caption>
          <MarkdownRenderer source={title} />
          {asOf && (
            <small>
              {asOf} <span aria-hidden>●</span> {author}
            </small>
          )}
        </LegacyText>
      )}
    </Card>
  );
}

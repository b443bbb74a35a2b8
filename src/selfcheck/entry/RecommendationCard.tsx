import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { useAppSelector } from '@/core/store';
import type { FeedItem } from '@/feed';
import { feedRegionLabel, recommendationCardMessages } from '@/shell/feedParts';
import { BodyText, formatMessageOrString, KitLink, SmallText } from '@/ui';
import { formatAsOf, selectAppUpgrade } from '../status';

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
  '&:focus-visible': { outline: 0, boxShadow: theme.palette.action.focusRing },
  [theme.breakpoints.down('sm')]: { flexDirection: 'column' },
}));

const Picture = styled('img')({
  flexShrink: 0,
  width: '5.5em',
  height: '4em',
  borderRadius: 4,
  objectFit: 'cover',
});

type Props = {
  recommendation: FeedItem;
  /** When the check was done that led to it. */
  assignedDateTime?: string;
};

/** The last recommendation in short; the card leads to the whole of it. */
export function RecommendationCard({ recommendation, assignedDateTime }: Props) {
  const intl = useIntl();
  const isUpgraded = useAppSelector(selectAppUpgrade);
  const { title, media, region } = recommendation;
  return (
    <Card to="/recommendation?from=recommendationCard" isUpgraded={isUpgraded}>
      {media && <Picture src={media.url} alt={media.alternativeText ?? ''} />}
      <div>
        <BodyText bold text={recommendationCardMessages.cardTitle} />
        <SmallText text={title} />
        {assignedDateTime && (
          <SmallText
            text={[
              formatAsOf(intl, assignedDateTime, 'numeric'),
              formatMessageOrString(intl, feedRegionLabel(region)),
            ].join(' • ')}
          />
        )}
      </div>
    </Card>
  );
}

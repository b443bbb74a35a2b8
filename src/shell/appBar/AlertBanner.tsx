import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { type FeedItem, useRegionFeed } from '@/feed';
import { archiveFeedItem, selectFeedItemMeta } from '@/state';
import { focusRing, glyphs, InheritColourIcon, KitLink, TopBar } from '@/ui';
import { alertBannerMessages } from './alertBannerMessages';

function useVisibleAlerts(): FeedItem[] {
  const marks = useAppSelector(selectFeedItemMeta);
  const { data: alerts = [] } = useRegionFeed('alert');
  return alerts.filter(({ guid }) => !marks[guid]?.archived);
}

const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.spacing(1.5),
  width: '100%',
  '& a': { color: theme.palette.common.white },
}));

const Title = styled('span')(({ theme }) => ({ flexGrow: 1, paddingBlock: theme.spacing(1) }));
const LinkMark = styled(InheritColourIcon)(({ theme }) => ({
  marginInlineStart: theme.spacing(0.75),
}));

const DismissButton = styled('button')(({ theme }) => ({
  flexShrink: 0,
  width: 44,
  height: 44,
  border: 0,
  borderRadius: '50%',
  backgroundColor: 'transparent',
  color: theme.palette.common.white,
  fontSize: '1rem',
  cursor: 'pointer',
  '&:focus-visible': focusRing(theme),
}));

function AlertRow({ alert: { guid, title, link } }: { alert: FeedItem }) {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  return (
    <Row>
      <InheritColourIcon icon={glyphs.exclamationCircle} />
      <Title>
        {link ? (
          <KitLink to={link}>
            {title}
            <LinkMark icon={glyphs.externalLink} size="xs" />
          </KitLink>
        ) : (
          title
        )}
      </Title>
      <DismissButton
        type="button"
        aria-label={formatMessage(alertBannerMessages.dismiss, { title })}
        onClick={() => dispatch(archiveFeedItem(guid))}
      >
        <InheritColourIcon icon={glyphs.times} />
      </DismissButton>
    </Row>
  );
}

/** What everybody in the region must know now. Whoever has read an alert can dismiss it for good. */
export function AlertBanner() {
  const { formatMessage } = useIntl();
  const alerts = useVisibleAlerts();
  if (alerts.length === 0) return null;
  return (
    <section aria-label={formatMessage(alertBannerMessages.alerts)}>
      {alerts.map((alert) => (
        <TopBar key={alert.guid} isErrorBanner position="static" color="error" maxWidth="md">
          <AlertRow alert={alert} />
        </TopBar>
      ))}
    </section>
  );
}

/*
 * Shows one red bar for each alert of the region that has not been archived. `useVisibleAlerts`
 * joins the feed with the stored marks, and dismissing a bar archives its `guid` in the store,
 * which removes it on the next render. The surrounding section stays mounted even without alerts,
 * so that it can take the focus after the last bar is gone.
 */
import { styled } from '@mui/material/styles';
import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { type FeedItem, useRegionFeed } from '@/feed';
import { archiveFeedItem, selectFeedItemMeta } from '@/state';
import { focusRing, glyphs, InheritColourIcon, KitLink, TopBar } from '@/ui';
import { alertBannerMessages } from './alertBannerMessages';

/**
 * An alert without stored marks counts as visible. While the feed has no data, the list is empty.
 */
function useVisibleAlerts(): FeedItem[] {
  const marks = useAppSelector(selectFeedItemMeta);
  const { data: alerts = [] } = useRegionFeed('alert');
  return alerts.filter(({ guid }) => !marks[guid]?.archived);
}

const Section = styled('section')({ outline: 'none' });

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

/**
 * `onDismiss` receives the clicked button because the banner needs its position among the others
 * to choose the next focus.
 */
type RowProps = { alert: FeedItem; onDismiss: (button: HTMLElement) => void };

function AlertRow({ alert: { title, link }, onDismiss }: RowProps) {
  const { formatMessage } = useIntl();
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
        onClick={({ currentTarget }) => onDismiss(currentTarget)}
      >
        <InheritColourIcon icon={glyphs.times} />
      </DismissButton>
    </Row>
  );
}

/** Shows the region's alerts. The user can dismiss each of them for good. */
export function AlertBanner() {
  const { formatMessage } = useIntl();
  const alerts = useVisibleAlerts();
  const dispatch = useAppDispatch();
  const section = useRef<HTMLElement>(null);

  // The focus has to move before the dispatch, while the button is still in the document and can
  // be found.
  function dismiss({ guid }: FeedItem, button: HTMLElement): void {
    // The button is about to unmount, so move the focus to the next one, or else to the section.
    const buttons: HTMLElement[] = [...(section.current?.querySelectorAll('button') ?? [])];
    const index = buttons.indexOf(button);
    // With three alerts, dismissing the second focuses the third button. Dismissing the third
    // finds nothing at index 3 and falls back to the second. A single alert has no neighbour, so
    // the section gets the focus, which its `tabIndex` of -1 permits without making it a tab stop.
    (buttons[index + 1] ?? buttons[index - 1] ?? section.current)?.focus();
    dispatch(archiveFeedItem(guid));
  }

  // The label is dropped when there are no alerts, so the empty section is not announced as a list
  // of alerts.
  return (
    <Section
      ref={section}
      tabIndex={-1}
      aria-label={alerts.length > 0 ? formatMessage(alertBannerMessages.alerts) : undefined}
    >
      {alerts.map((alert) => (
        <TopBar key={alert.guid} isErrorBanner position="static" color="error" maxWidth="md">
          <AlertRow alert={alert} onDismiss={(button) => dismiss(alert, button)} />
        </TopBar>
      ))}
    </Section>
  );
}

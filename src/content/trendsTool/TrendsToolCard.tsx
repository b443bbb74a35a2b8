/*
 * Shows a card with a picture and a link to the trends tool, whose URL depends on the language,
 * the device's tags and a feature flag. When the page's query asks for the card, it takes the
 * focus on mount. A click on the link is logged together with the page it came from.
 */
import { styled } from '@mui/material/styles';
import { useEffect, useRef } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { nativeBridge } from '@/core/native';
import { useAppSelector } from '@/core/store';
import { makeSelectFeatureFlag, selectAudience } from '@/state';
import { BodyText, CaptionText, Container, ExternalLink } from '@/ui';
import { AppConfigOMVFeature } from '@/vocabulary';
import { buildTrendsToolUrl } from './buildTrendsToolUrl';
import picture from './pictures/trends.svg';
import { trendsToolMessages } from './trendsToolMessages';

/**
 * Created once here, so that each render passes the same selector to the store hook.
 */
const selectUsesNewPage = makeSelectFeatureFlag(AppConfigOMVFeature.newPulseBoardUrl);

const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  marginBottom: theme.spacing(2),
  '& p': { margin: 0 },
}));

/**
 * The image's width and height attributes give the browser its proportions before it loads: 80
 * pixels wide makes it about 71 high (80 × 152 / 171).
 */
const Picture = styled('img')({
  flexShrink: 0,
  alignSelf: 'flex-end',
  width: 80,
  height: 'auto',
  marginInlineEnd: 20,
});

const Link = styled('a')(({ theme }) => ({
  color: theme['link-text-colour'],
  fontFamily: theme.typography.fontFamily,
  fontSize: '1rem',
}));

/** Leads to the figures of the person's own health region. */
export function TrendsToolCard() {
  const { locale } = useIntl();
  const logEvent = useLogEvent();
  const audience = useAppSelector(selectAudience);
  const url = buildTrendsToolUrl(locale, audience, useAppSelector(selectUsesNewPage));

  const link = useRef<HTMLAnchorElement>(null);
  // Runs once after mount, when the ref is already set. In the native app the explicit scrolling
  // is skipped, but the link still gets the focus.
  useEffect(() => {
    if (!window.location.search.includes('dasmere=true')) return;
    if (!nativeBridge.isNative) link.current?.scrollIntoView({ block: 'center' });
    link.current?.focus();
  }, []);

  const logClick = () => {
    // Read at the time of the click, so the log has the current path and query.
    const { pathname, search } = window.location;
    logEvent(AnalyticsEventName.externalLinkClicked, { from: pathname + search, to: url });
  };

  return (
    <Container.Basic>
      <Row>
        <Picture src={picture} alt="" width={171} height={152} />
        <div>
          <ExternalLink ref={link} href={url} Component={Link} onClick={logClick}>
            <FormattedMessage {...trendsToolMessages.dasmereLink} />
          </ExternalLink>
          <CaptionText text={trendsToolMessages.dasmereAuthor} />
        </div>
      </Row>
      <BodyText text={trendsToolMessages.dasmereInfo} />
    </Container.Basic>
  );
}

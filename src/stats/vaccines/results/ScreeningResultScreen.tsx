/*
 * Shows the outcome of the vaccine screening: the feed item of the priority group, or the reason
 * why there is none. The audience comes from a tag in the URL or else from the check result, and
 * it chooses both the banner picture and the feed item. With an item, the page shows the group
 * and, unless the URL says `incognito`, an offer of notifications. Without one, MissingResult
 * decides between a notice, progress, a retry and a redirect to the hub. `fromCard` swaps the
 * button to the hub for an exit bar in the header.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage, useIntl } from 'react-intl';
import { ScreenBanner } from '@/content/feedWidgets';
import { VaccineMarkdownText } from '@/content/vaccineFaq';
import { parseQuery } from '@/core/query';
import { useRouter } from '@/core/routing';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { type FeedItem, pickBestFeedItem, useFeedQuery } from '@/feed';
import { useCheckResult } from '@/selfcheck/recommendation';
import { SwitchRow } from '@/shell/widgets';
import { selectNotificationSettings, setNotificationSettings } from '@/state';
import {
  BodyText,
  Container,
  Divider,
  ExternalLink,
  glyphs,
  Heading1,
  Heading2,
  IconBadge,
  SmallText,
  safeImageSource,
} from '@/ui';
import { CentredAction } from '../CentredAction';
import { ExitBar, VaccineScreen } from '../VaccineScreen';
import { VaccinesGate } from '../VaccinesGate';
import { vaccineMessages } from '../vaccineMessages';
import { MissingResult } from './MissingResult';
import { resultMessages } from './resultMessages';
import { priorityGroupQuery } from './resultQueries';
import { tierPicture } from './tierPicture';

const Headline = styled('div')(({ theme }) => ({
  display: 'grid',
  justifyItems: 'center',
  marginBottom: theme.spacing(2.5),
  textAlign: 'center',
}));

const Timeline = styled('img')({ display: 'block', width: '100%' });

/**
 * The item's title fills the `group` placeholder of the header, so the title "Priority 2" reads
 * "You are in the Priority 2 group". Link and media are optional, and without media the divider
 * and the timeline heading go too. A picture without alternative text gets an empty `alt`, which
 * tells screen readers to skip it.
 */
const PriorityGroup = ({ item: { title, content, link, media } }: { item: FeedItem }) => (
  <>
    <Headline>
      <Heading1 text={{ ...resultMessages.resultsHeader, values: { group: title } }} />
      <IconBadge.Blue inverted icon={glyphs.checkSquare} />
    </Headline>
    <VaccineMarkdownText text={content} />
    <SmallText text={resultMessages.disclaimer} />
    {link && (
      <ExternalLink href={link}>
        <FormattedMessage {...resultMessages.officialLinkText} />
      </ExternalLink>
    )}
    {media && (
      <>
        <Divider />
        <Heading2 text={resultMessages.prioritizationTitle} />
        <Timeline src={safeImageSource(media.url)} alt={media.alternativeText ?? ''} />
      </>
    )}
  </>
);

const Choice = styled('div')({
  display: 'grid',
  gridTemplateColumns: '1fr auto',
  alignItems: 'center',
});

function NotificationOffer() {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  // An unset `vaccines` counts as off: `Boolean` turns it into false for the switch, and the first
  // click stores true.
  const { vaccines: isOn } = useAppSelector(selectNotificationSettings);
  // The switch is labelled with what a click will do, so it says "Disable" while notifications are
  // on.
  const { enableVaccineNotifications, disableVaccineNotifications } = resultMessages;
  return (
    <>
      <Divider />
      <Heading2 text={resultMessages.stayUpToDate} />
      <BodyText text={resultMessages.notificationsOffer} />
      <Choice>
        {formatMessage(resultMessages.allowNotifications)}
        <SwitchRow
          isOn={Boolean(isOn)}
          aria-label={formatMessage(
            isOn ? disableVaccineNotifications : enableVaccineNotifications,
          )}
          onClick={() => dispatch(setNotificationSettings({ vaccines: !isOn }))}
        />
      </Choice>
    </>
  );
}

function ScreeningResult() {
  // `audience` is used as one whole tag, such as "vaccine:screening:tier2", not as a list.
  const { audience: tag, incognito, fromCard } = parseQuery(useRouter().location.search);
  const result = useCheckResult();
  // usePreloadVaccineResult asks for this same query ahead of time, so both must keep using the
  // shared constant for the preload to serve this screen.
  const groups = useFeedQuery(priorityGroupQuery);

  // The tag in the URL counts, whatever the device holds.
  const scoredAudience = result.status === 'scored' ? result.audience : [];
  // This is an array in either case. If it is empty, tierPicture finds no tier code and falls back
  // to the general screening picture.
  const audience = tag ? [tag] : scoredAudience;
  // An unscored result matters only if the URL has no tag. Other statuses without a score get no
  // notice on this screen, so MissingResult goes by the feed's state for them and redirects once
  // the feed has loaded without a match.
  const isUnscored = !tag && result.status === 'unscored';
  // Without this check, the empty audience of an unscored result would go to pickBestFeedItem, and
  // an item found for it would be shown as the user's group in place of the notice.
  const item = isUnscored ? undefined : pickBestFeedItem(groups.data, audience);
  return (
    <VaccineScreen
      title={resultMessages.screeningResultWindowTitle}
      header={fromCard && <ExitBar />}
    >
      <ScreenBanner src={tierPicture(audience)} />
      <Container.Basic>
        {item ? (
          <PriorityGroup item={item} />
        ) : (
          <>
            <Heading1 text={resultMessages.screeningResultWindowTitle} />
            <MissingResult
              query={groups}
              notice={isUnscored ? resultMessages.groupUnjudged : undefined}
              loadFailed={resultMessages.groupLoadFailed}
            />
          </>
        )}
        {item && !incognito && <NotificationOffer />}
        {!fromCard && (
          <CentredAction text={vaccineMessages.goToVaccinesPageButtonText} to="/vaccines" />
        )}
      </Container.Basic>
    </VaccineScreen>
  );
}

/** Shows the priority group that resulted from the vaccine screening. */
export const ScreeningResultScreen = () => (
  <VaccinesGate loadFailed={resultMessages.groupLoadFailed}>
    <ScreeningResult />
  </VaccinesGate>
);

export default ScreeningResultScreen;

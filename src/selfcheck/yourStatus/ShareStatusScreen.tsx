/*
 * Offers the current status for sharing, as text in the native app and as a picture on every
 * platform. The screen combines `useStatus` with the expiry into one `KnownStatus`, which both
 * sharing parts take as their props. The text is put together on click, while the picture is made
 * from a `ShareableStatusCard` that is already rendered. If loading ends without a status item,
 * the person is sent to '/yourstatus'.
 */
import Container from '@mui/material/Container';
import { styled } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { useSnackbar } from 'notistack';
import { defineMessages, FormattedMessage, useIntl } from 'react-intl';
import { Navigate } from 'react-router';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { nativeBridge } from '@/core/native';
import { runtimeConfig } from '@/core/settings';
import { BannerImage } from '@/shell/feedParts';
import { Screen } from '@/shell/frame';
import { riskStatusExpiryMessages } from '@/shell/riskStatusExpiryMessages';
import { useSavePicture, useShare } from '@/shell/sharing';
import {
  BackButton,
  BodyText,
  BsStyleButton,
  glyphs,
  InheritColourIcon,
  LoadingStatus,
  removeMarkdown,
  TopBar,
} from '@/ui';
import { appLogger } from '@/vocabulary';
import { selfCheckMessages } from '../selfCheckMessages';
import { Backstage, useRiskStatusExpiry } from '../status';
import picture from './pictures/sharing.svg?no-inline';
import {
  formatCompletedOn,
  type KnownStatus,
  ShareableStatusCard,
  statusCardId,
} from './ShareableStatusCard';
import { useStatus } from './useStatus';

const messages = defineMessages({
  saveFailed: {
    id: 'omv.containers.selfCheck.shareYourStatusSaveFailed',
    defaultMessage: 'The image could not be made. Check your network connection and try again.',
  },
});

const Title = styled('span')(({ theme }) => ({
  fontFamily: theme.typography.h1.fontFamily,
  fontWeight: 'bold',
}));

/**
 * At a root font size of 16px, 15.625rem is 250px. In a narrower container the 100% wins, so the
 * button does not overflow.
 */
const Button = styled(BsStyleButton)(({ theme }) => ({
  minWidth: 'min(15.625rem, 100%)',
  marginBottom: theme.spacing(4),
}));

/**
 * The status is shared as plain text, so the Markdown of the item is removed first.
 */
function ShareAsText({ statusItem, statusLastUpdatedAt, hasExpired }: KnownStatus) {
  const intl = useIntl();
  const shareLink = useShare(false, AnalyticsEventName.statusShared);

  function share() {
    const completedOn = formatCompletedOn(intl, statusLastUpdatedAt, 'numeric');
    const expired =
      hasExpired && intl.formatMessage(riskStatusExpiryMessages.trelVoRiskStatusExpiryDescription);
    // The expiry notice and the date can be missing, and `filter(Boolean)` then leaves no blank
    // paragraph. A status that has not expired and has no date becomes the title, an empty line,
    // the content and a final line break.
    const paragraphs = [expired, statusItem.title, completedOn, removeMarkdown(statusItem.content)];
    void shareLink(
      runtimeConfig.settings.APP_LANDING,
      `${paragraphs.filter(Boolean).join('\n\n')}\n`,
    );
  }

  return (
    <>
      <BodyText text={selfCheckMessages.shareYourStatusNativeShare} light />
      <Button startIcon={<InheritColourIcon icon={glyphs.share} />} onClick={share}>
        <FormattedMessage {...selfCheckMessages.shareYourStatus} />
      </Button>
    </>
  );
}

/**
 * `savePicture` gets only the id of the card, so the card has to be in the document before the
 * button is pressed. That is why it is rendered along with the button, inside `Backstage`.
 */
function SaveAsPicture(status: KnownStatus) {
  const { formatMessage } = useIntl();
  const { enqueueSnackbar } = useSnackbar();
  const logEvent = useLogEvent();
  const savePicture = useSavePicture();

  async function download() {
    try {
      // Awaited inside the `try`, so that a rejected promise leads to the snackbar and the log
      // instead of going unhandled.
      await savePicture(statusCardId, {
        fileName: 'my-rudir19-status.png',
        scale: 2,
        // The event is logged from the `onRendered` callback and not on click. It has the same
        // name as the one for text, and `shareType` tells the download apart.
        onRendered: () => logEvent(AnalyticsEventName.statusShared, { shareType: 'download' }),
      });
    } catch (error) {
      appLogger.error(error, 'Error creating status image from dom');
      enqueueSnackbar(formatMessage(messages.saveFailed), { variant: 'error' });
    }
  }

  return (
    <>
      <BodyText text={selfCheckMessages.shareYourStatusSaveImage} light />
      <Button startIcon={<InheritColourIcon icon={glyphs.download} />} onClick={download}>
        <FormattedMessage {...selfCheckMessages.shareYourStatusDownloadImage} />
      </Button>
      <Backstage>
        <ShareableStatusCard {...status} />
      </Backstage>
    </>
  );
}

/** Offers to share the status as text or to save it as an image. */
export function ShareStatusScreen() {
  const { formatMessage } = useIntl();
  const { status, isLoading } = useStatus();
  const hasExpired = useRiskStatusExpiry()?.hasExpired;
  // Falsy without a status item. Naming `statusItem` again after the spread gives the object a
  // type in which the item is always present, as `KnownStatus` requires.
  const known = status.statusItem && { ...status, statusItem: status.statusItem, hasExpired };
  // While the status is loading, the page is shown without the sharing buttons. A redirect at that
  // point would send away a person whose status is about to arrive.
  if (!known && !isLoading) return <Navigate to="/yourstatus" replace />;

  const title = formatMessage(selfCheckMessages.shareYourStatus);
  return (
    <Screen documentTitle={title}>
      <LoadingStatus loading={isLoading} />
      <TopBar>
        <BackButton timesIcon />
        <Title id="title">{title}</Title>
      </TopBar>
      <main>
        <Container maxWidth="xs">
          <BannerImage bannerImage={picture} bannerText="" arWidth={600} arHeight={333} />
        </Container>
        <Container maxWidth="md" sx={{ textAlign: 'center' }}>
          <Typography variant="h5" component="h1" sx={{ marginBlock: 2 }}>
            <FormattedMessage {...selfCheckMessages.shareYourStatusHeading} />
          </Typography>
          <BodyText text={selfCheckMessages.shareYourStatusDescription} />
          {known && nativeBridge.isNative && <ShareAsText {...known} />}
          {known && <SaveAsPicture {...known} />}
        </Container>
      </main>
    </Screen>
  );
}

export default ShareStatusScreen;

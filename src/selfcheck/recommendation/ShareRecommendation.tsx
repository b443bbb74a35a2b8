/*
 * Offers a recommendation to others, as text through the share function of the native app or as a
 * PNG on any platform. Both ways use the same title, and both are given the same analytics event.
 * The picture is taken from the certificate at the end of the section, which is rendered along
 * with the buttons so that it exists when somebody presses download.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage, useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { nativeBridge } from '@/core/native';
import { runtimeConfig } from '@/core/settings';
import type { FeedItem } from '@/feed';
import { useSavePicture, useShare } from '@/shell/sharing';
import { BodyText, BsStyleButton, glyphs, Heading2, InheritColourIcon } from '@/ui';
import { appLogger } from '@/vocabulary';
import { certificateId, RecommendationCertificate } from './RecommendationCertificate';
import { recommendationMessages } from './recommendationMessages';
import { shareText } from './shareText';

const Button = styled(BsStyleButton)(({ theme }) => ({ marginBottom: theme.spacing(3) }));

type Props = {
  item: FeedItem;
  /** Time of the check that led to the recommendation. */
  checkedAt?: string;
};

/** Buttons that share a recommendation as text or save it as an image. */
export function ShareRecommendation({ item, checkedAt }: Props) {
  const intl = useIntl();
  const logEvent = useLogEvent();
  const shareLink = useShare(false, AnalyticsEventName.recommendationShared);
  const savePicture = useSavePicture();

  // The month is written out here, while the certificate shortens it.
  const date =
    checkedAt && intl.formatDate(checkedAt, { year: 'numeric', month: 'long', day: '2-digit' });
  // Dropping an absent date also drops the separator: 'Advice' and 'March 02, 2021' give 'Advice -
  // March 02, 2021', and without a date the title is just 'Advice'.
  const title = [intl.formatMessage(recommendationMessages.shareRecommendationTitle), date]
    .filter(Boolean)
    .join(' - ');

  const share = () => shareLink(runtimeConfig.settings.APP_LANDING, title, {}, shareText(item));

  async function download() {
    try {
      // The id has to be that of the mounted certificate. The title, including its date, becomes
      // the name of the file.
      await savePicture(certificateId, { fileName: `${title}.png` });
      // Comes after the await, so a picture that could not be saved is not counted as shared.
      logEvent(AnalyticsEventName.recommendationShared, { shareType: 'download' });
    } catch (error) {
      // The error stops here. The button's click handler doesn't wait for the promise, so a
      // rejection would otherwise go unhandled.
      appLogger.error(error, 'Error creating recommendation image from dom');
    }
  }

  return (
    <section>
      <Heading2 text={recommendationMessages.shareRecommendation} />
      {nativeBridge.isNative && (
        <>
          <BodyText text={recommendationMessages.shareRecommendationDesc} />
          <Button startIcon={<InheritColourIcon icon={glyphs.share} />} onClick={share}>
            <FormattedMessage {...recommendationMessages.shareRecommendation} />
          </Button>
        </>
      )}
      <BodyText text={recommendationMessages.saveRecommendationDesc} />
      <Button startIcon={<InheritColourIcon icon={glyphs.download} />} onClick={download}>
        <FormattedMessage {...recommendationMessages.downloadRecommendation} />
      </Button>
      <RecommendationCertificate item={item} checkedAt={checkedAt} />
    </section>
  );
}

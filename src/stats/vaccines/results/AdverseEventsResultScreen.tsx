import { ScreenBanner } from '@/content/feedWidgets';
import { VaccineMarkdownText } from '@/content/vaccineFaq';
import { useRouter } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { pickBestFeedItem, useFeedQuery } from '@/feed';
import { isResultUnjudged } from '@/selfcheck/recommendation';
import { selectAudience } from '@/state';
import { BodyText, Container, Divider, Heading1, Heading2 } from '@/ui';
import { CentredAction } from '../CentredAction';
import banner from '../pictures/adverseEvents.svg?no-inline';
import { VaccineScreen } from '../VaccineScreen';
import { VaccinesGate } from '../VaccinesGate';
import { vaccineMessages } from '../vaccineMessages';
import { MissingResult } from './MissingResult';
import { resultMessages } from './resultMessages';
import { adverseEventAdviceQuery } from './resultQueries';

function Advice() {
  const audience = useAppSelector(selectAudience);
  const advice = useFeedQuery(adverseEventAdviceQuery);
  const isUnjudged = isResultUnjudged(useRouter().location.search, advice.data, audience);
  const item = isUnjudged ? undefined : pickBestFeedItem(advice.data, audience);

  return item ? (
    <>
      <Heading2 text={item.title} />
      <VaccineMarkdownText text={item.content} />
    </>
  ) : (
    <MissingResult
      query={advice}
      isUnjudged={isUnjudged}
      unjudged={resultMessages.adviceUnjudged}
      loadFailed={resultMessages.adviceLoadFailed}
    />
  );
}

/** Shows thanks and advice after the check-in that follows a vaccination. */
export const AdverseEventsResultScreen = () => (
  <VaccinesGate whenOff={null} loadFailed={resultMessages.adviceLoadFailed}>
    <VaccineScreen title={resultMessages.adverseEventsWindowTitle}>
      <ScreenBanner src={banner} />
      <Container.Basic>
        <Heading1 text={resultMessages.adverseEventsHeader} />
        <BodyText text={resultMessages.adverseEventsCopy} />
        <Divider />
        <Advice />
        <CentredAction text={vaccineMessages.goToVaccinesPageButtonText} to="/vaccines" />
      </Container.Basic>
    </VaccineScreen>
  </VaccinesGate>
);

export default AdverseEventsResultScreen;

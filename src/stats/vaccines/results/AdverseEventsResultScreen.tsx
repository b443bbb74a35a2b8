/*
 * Renders the page that follows an adverse-event check-in: fixed thanks, then either the matching
 * advice from the feed or an explanation of why there is none. The advice part reads the check
 * result and the feed query by itself, so the thanks and the button to the hub stay in place while
 * the advice is loading or has failed.
 */
import { ScreenBanner } from '@/content/feedWidgets';
import { VaccineMarkdownText } from '@/content/vaccineFaq';
import { useFeedQuery } from '@/feed';
import { missingAdviceMessages, pickAdvice, useCheckResult } from '@/selfcheck/recommendation';
import { BodyText, Container, Divider, Heading1, Heading2 } from '@/ui';
import { CentredAction } from '../CentredAction';
import banner from '../pictures/adverseEvents.svg?no-inline';
import { VaccineScreen } from '../VaccineScreen';
import { VaccinesGate } from '../VaccinesGate';
import { vaccineMessages } from '../vaccineMessages';
import { MissingResult } from './MissingResult';
import { resultMessages } from './resultMessages';
import { adverseEventAdviceQuery } from './resultQueries';

/**
 * Looked up by the status of the check result. The spread comes first, so the `unscored` text set
 * here wins over an entry of the same key in `missingAdviceMessages`.
 */
const notices = { ...missingAdviceMessages, unscored: resultMessages.adviceUnjudged };

function Advice() {
  const result = useCheckResult();
  const advice = useFeedQuery(adverseEventAdviceQuery);
  const item = pickAdvice(advice.data, result);

  // A scored result passes no notice, so MissingResult goes by the state of the feed query:
  // progress, retry or redirect. Other statuses look up their text in `notices`, and a text found
  // there takes precedence over the feed's state.
  return item ? (
    <>
      <Heading2 text={item.title} />
      <VaccineMarkdownText text={item.content} />
    </>
  ) : (
    <MissingResult
      query={advice}
      notice={result.status === 'scored' ? undefined : notices[result.status]}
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

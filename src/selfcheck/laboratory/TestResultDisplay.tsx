/*
 * Turns a laboratory result and the status of its observation and order into one TestResultLine.
 * TestResultDisplay settles cancelled orders and absent results itself and hands the rest to
 * renderTestResult, which decides whether the current or the previous result shows, and what the
 * second line says. The icons come from getTestResultPresentation, the words from the messages
 * here.
 */
import type { MessageDescriptor } from 'react-intl';
import { ObservationStatus } from '@/fhir';
import { KitText } from '@/ui';
import { getTestResultPresentation } from './getTestResultPresentation';
import { LabTestResult, OrderStatus } from './labTestResult';
import { organizationMessages as messages } from './messages/organizationMessages';
import { TestResultLine } from './TestResultLine';

const { PENDING, EXPIRED, NA, TNP } = LabTestResult;

/**
 * The messages are indexed by the result's value, such as 'Unable to Process', so a new
 * LabTestResult needs a message under that key.
 */
function wordOf(result: LabTestResult): MessageDescriptor | undefined {
  return result === PENDING || result === EXPIRED || result === NA ? undefined : messages[result];
}

const qualifiers = new Map<string | undefined, MessageDescriptor>([
  [ObservationStatus.preliminary, messages.testPreliminary],
  [ObservationStatus.amended, messages.testCorrected],
]);

/** While a result is pending or has expired, the previous one shows in its place. */
export function renderTestResult(
  result: LabTestResult,
  observationStatus?: string,
  prevResult?: LabTestResult,
  prevResultExpired?: boolean,
) {
  const awaitsNext = result === PENDING && prevResult !== undefined;
  const isExpired = result === EXPIRED;
  // Pending after Negative shows Negative. Expired without a previous result stays Expired, for
  // which wordOf has no text, so the second line stands alone.
  const shown = awaitsNext || isExpired ? (prevResult ?? result) : result;
  const { icons } = getTestResultPresentation(shown, observationStatus);

  const qualifier = qualifiers.get(observationStatus);
  // This check comes first, so prevResultExpired has no effect on a preliminary or amended result.
  if (qualifier) {
    const isPending = awaitsNext && observationStatus === ObservationStatus.amended;
    return (
      <TestResultLine
        icons={icons}
        testResult={
          <>
            <KitText text={qualifier} /> <KitText text={wordOf(shown)} />
          </>
        }
        secondaryText={isPending ? messages.testPending : isExpired && messages.testExpired}
        isExpired={isExpired}
      />
    );
  }
  // The status belongs to the current observation, so the icon of the previous result is looked up
  // without it.
  if (prevResult && prevResultExpired) {
    return (
      <TestResultLine
        icons={getTestResultPresentation(prevResult).icons}
        testResult={wordOf(prevResult)}
        secondaryText={messages.testExpiredAndNewOrder}
        isExpired
      />
    );
  }
  const text = shown === PENDING ? messages.testPending : wordOf(shown);
  return (
    <TestResultLine
      icons={icons}
      hideIcon={shown === PENDING || prevResult === NA}
      testResult={prevResult !== NA && text}
      // Without the text `testExpired`, an expired result would look like a valid one.
      secondaryText={awaitsNext ? messages.testNewOrder : isExpired && messages.testExpired}
      isExpired={isExpired}
    />
  );
}

type Props = {
  testResult?: LabTestResult;
  observationStatus?: string;
  prevResult?: LabTestResult;
  prevResultExpired?: boolean;
  orderStatus?: string;
};

export function TestResultDisplay(props: Props) {
  const { testResult, observationStatus, prevResult, prevResultExpired, orderStatus } = props;
  // Cancellation outranks the result: even a Negative is replaced here.
  if (orderStatus === OrderStatus.CANCELLED) return renderTestResult(TNP);
  if (!testResult) return <TestResultLine hideIcon testResult={messages.testPending} />;
  if (testResult === NA) return <TestResultLine hideIcon testResult="--" />;
  return renderTestResult(testResult, observationStatus, prevResult, prevResultExpired);
}

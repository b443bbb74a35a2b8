/*
 * Shows a member's laboratory tests as a table, with the next due date above it. The ids in the
 * page's query select what useLabOrders loads; its orders and results pass down to TestHistory,
 * where OrderResult works out one result for each order. The due date builds on the first order
 * and on the testing interval of the organisation, unless the patient has one. A failed load adds
 * a retry for signed-in users and a login link for others.
 */
import Container from '@mui/material/Container';
import { styled } from '@mui/material/styles';
import { defineMessages, FormattedDate, FormattedTime } from 'react-intl';
import { selectUserProfile } from '@/core/appState';
import { parseQuery, stringifyQuery } from '@/core/query';
import { type ScreenProps, useRouter } from '@/core/routing';
import { selectIsAuthenticated } from '@/core/session';
import { useAppSelector } from '@/core/store';
import { type Observation, ObservationStatus, type ProcedureRequest } from '@/fhir';
import { PageHeaderBar } from '@/shell/appBar';
import { Screen } from '@/shell/frame';
import { loginMessages } from '@/shell/signIn';
import { LoadFailure } from '@/shell/widgets';
import { Alert, BodyText, Button, Heading2, LoadingStatus, Panel, Table } from '@/ui';
import { OrganizationPreferenceConfig } from '@/vocabulary';
import { selfCheckMessages } from '../selfCheckMessages';
import { yourStatusMessages } from '../status';
import { testDateFormat } from '../testDateFormat';
import { latestObservationForOrder, orderTestResult } from './labTestResult';
import { TestResultDisplay } from './TestResultDisplay';
import { UpcomingTest } from './UpcomingTest';
import { useLabOrders } from './useLabOrders';

const messages = defineMessages({
  loadFailed: {
    id: 'omv.containers.yourstatus.testResultsLoadFailed',
    defaultMessage:
      'Your latest test results can’t be loaded right now. Check your network connection.',
  },
  loginNeeded: {
    id: 'omv.containers.yourstatus.testResultsLoginNeeded',
    defaultMessage: 'Log in to see your latest test results.',
  },
});

const Column = styled(Container)(({ theme }) => ({
  marginBlock: theme.spacing(3),
  '& tr + tr': { borderTop: `1px solid ${theme.palette.grey[300]}` },
  '& td:first-of-type': { whiteSpace: 'nowrap' },
}));

const Prompt = styled('div')(({ theme }) => ({
  display: 'grid',
  justifyItems: 'start',
  gap: theme.spacing(2),
  marginBlock: theme.spacing(3),
}));

/**
 * A retry can't help someone who is signed out, so the session decides which way out is offered.
 */
function ResultsFailure({ retry }: { retry: () => void }) {
  const { pathname, search } = useRouter().location;
  const isAuthenticated = useAppSelector(selectIsAuthenticated());
  if (isAuthenticated) return <LoadFailure message={messages.loadFailed} retry={retry} />;

  // The redirect includes the search part, because patientId and organizationId are read from it
  // again after the login.
  const loginPath = `/login?${stringifyQuery({ redirect: pathname + search })}`;
  return (
    <Prompt>
      <Alert severity="warning" message={messages.loginNeeded} />
      <Button.Primary text={loginMessages.login} to={loginPath} />
    </Prompt>
  );
}

const TimeOfDay = styled('div')(({ theme }) => ({
  color: theme.palette.text.secondary,
  fontSize: '0.9em',
}));

function OrderDate({ time = '' }: { time?: string }) {
  // A missing time defaults to the empty string, which Date.parse also turns into NaN. Missing and
  // unreadable dates thus both leave the cell empty.
  if (Number.isNaN(Date.parse(time))) return null;
  return (
    <>
      <FormattedDate value={time} {...testDateFormat} />
      <TimeOfDay>
        <FormattedTime value={time} />
      </TimeOfDay>
    </>
  );
}

/**
 * Shows the reported result even if the order was cancelled later. Only a cancelled order without a
 * result is shown as not processed.
 */
function OrderResult({ order, results }: { order: ProcedureRequest; results: Observation[] }) {
  // No patient or frequency is passed, since orderTestResult skips the expiry check: the history
  // shows old results as they were reported.
  const testResult = orderTestResult(results, order);
  const status = latestObservationForOrder(results, order)?.status;
  // TestResultDisplay ranks a cancelled order above any result, so the order's status is held back
  // once there is a result. Only the preliminary status is passed on; an amended result therefore
  // appears with the plain wording, such as "Positive".
  return (
    <TestResultDisplay
      testResult={testResult}
      observationStatus={status === ObservationStatus.preliminary ? status : undefined}
      orderStatus={testResult ? undefined : order.status}
    />
  );
}

type HistoryProps = { orders: ProcedureRequest[]; results: Observation[] };

function TestHistory({ orders, results }: HistoryProps) {
  // The screen renders this component only once the orders are known, so an empty list does not
  // stand for a load in progress or a failed one.
  if (orders.length === 0) return <BodyText text={yourStatusMessages.noResults} />;
  return (
    <Panel>
      <Table fullWidth>
        <Table.Head>
          <Table.Row>
            <Table.HeadCell text={yourStatusMessages.testDate} />
            <Table.HeadCell text={yourStatusMessages.result} />
          </Table.Row>
        </Table.Head>
        <Table.Body>
          {orders.map((order) => (
            <Table.Row key={order.id}>
              <Table.Cell text={<OrderDate time={order.created} />} />
              <Table.Cell text={<OrderResult order={order} results={results} />} />
            </Table.Row>
          ))}
        </Table.Body>
      </Table>
    </Panel>
  );
}

/** The laboratory tests of a member of an organisation, and when the next one is due. */
export function TestResultsScreen({ location }: ScreenProps) {
  const { patientId, organizationId } = parseQuery(location.search);
  const { patient, orders, results, ...query } = useLabOrders(patientId, organizationId);
  const { organizationPreferences } = useAppSelector(selectUserProfile());
  // The preferences are keyed by the full reference, so the id northgate-mining is looked up as
  // "Organization/northgate-mining".
  const orgFreq = OrganizationPreferenceConfig.getTestingFrequency(
    organizationPreferences?.[`Organization/${organizationId}`],
  );
  // The failure notice and the history don't exclude each other: orders that are already known
  // stay visible below it. The loading status is limited to the time before they are known. The
  // first order counts as the last test, so the due date relies on the newest order coming first.
  return (
    <Screen title={selfCheckMessages.testResultsHeader}>
      <LoadingStatus loading={query.loading && !query.isKnown} />
      <PageHeaderBar message={selfCheckMessages.testResultsHeader} trelVo="/yourstatus" />
      <main>
        <Column maxWidth="md">
          {query.hasFailed && <ResultsFailure retry={query.refetch} />}
          <UpcomingTest patient={patient} lastTestDate={orders[0]?.created} orgFreq={orgFreq} />
          {query.isKnown && (
            <>
              <Heading2 text={selfCheckMessages.testHistory} />
              <TestHistory orders={orders} results={results} />
            </>
          )}
        </Column>
      </main>
    </Screen>
  );
}

export default TestResultsScreen;

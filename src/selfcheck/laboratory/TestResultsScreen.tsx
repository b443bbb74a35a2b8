import { styled } from '@mui/material/styles';
import { defineMessages, FormattedDate, FormattedTime } from 'react-intl';
import { selectUserProfile } from '@/core/appState';
import { parseQuery } from '@/core/query';
import type { ScreenProps } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import type { Observation, ProcedureRequest } from '@/fhir';
import { PageHeaderBar } from '@/shell/appBar';
import { Screen } from '@/shell/frame';
import { LoadFailure } from '@/shell/widgets';
import { BodyText, Container, Heading2, LoadingStatus, Panel, Table } from '@/ui';
import { OrganizationPreferenceConfig } from '@/vocabulary';
import { selfCheckMessages } from '../selfCheckMessages';
import { yourStatusMessages } from '../status';
import { testDateFormat } from '../testDateFormat';
import { orderTestResult } from './labTestResult';
import { TestResultDisplay } from './TestResultDisplay';
import { UpcomingTest } from './UpcomingTest';
import { useLabOrders } from './useLabOrders';

const messages = defineMessages({
  loadFailed: {
    id: 'omv.containers.yourstatus.testResultsLoadFailed',
    defaultMessage:
      'Your latest test results can’t be loaded right now. Check your network connection.',
  },
});

const Column = styled(Container.Basic)(({ theme }) => ({
  marginBottom: theme.spacing(4),
  '& tr + tr': { borderTop: `1px solid ${theme.palette.grey[300]}` },
  '& td:first-of-type': { whiteSpace: 'nowrap' },
}));

const TimeOfDay = styled('div')(({ theme }) => ({
  color: theme.palette.text.secondary,
  fontSize: '0.9em',
}));

const OrderDate = ({ time }: { time: string }) => (
  <>
    <FormattedDate value={time} {...testDateFormat} />
    <TimeOfDay>
      <FormattedTime value={time} />
    </TimeOfDay>
  </>
);

/** A cancelled order awaits no result, but one that was reported must not be hidden. */
function OrderResult({ order, results }: { order: ProcedureRequest; results: Observation[] }) {
  const testResult = orderTestResult(results, order);
  return (
    <TestResultDisplay
      testResult={testResult}
      orderStatus={testResult ? undefined : order.status}
    />
  );
}

type HistoryProps = { orders: ProcedureRequest[]; results: Observation[] };

function TestHistory({ orders, results }: HistoryProps) {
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
              <Table.Cell text={order.created && <OrderDate time={order.created} />} />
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
  const orgFreq = OrganizationPreferenceConfig.getTestingFrequency(
    organizationPreferences?.[`Organization/${organizationId}`],
  );
  return (
    <Screen title={selfCheckMessages.testResultsHeader}>
      <LoadingStatus loading={query.loading && !query.isKnown} />
      <PageHeaderBar message={selfCheckMessages.testResultsHeader} trelVo="/yourstatus" />
      <Column as="main">
        {query.hasFailed && <LoadFailure message={messages.loadFailed} retry={query.refetch} />}
        <UpcomingTest patient={patient} lastTestDate={orders[0]?.created} orgFreq={orgFreq} />
        {query.isKnown && (
          <>
            <Heading2 text={selfCheckMessages.testHistory} />
            <TestHistory orders={orders} results={results} />
          </>
        )}
      </Column>
    </Screen>
  );
}

export default TestResultsScreen;

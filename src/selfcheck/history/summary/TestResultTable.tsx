/*
 * Lists reported test results in a table with a localised date and result in each row. The same
 * table goes into a titled panel or, without the app upgrade, into the classic box.
 */
import { useIntl } from 'react-intl';
import { useAppSelector } from '@/core/store';
import { selectAppUpgrade } from '@/state';
import { Panel, Table } from '@/ui';
import { selfCheckMessages } from '../../selfCheckMessages';
import { testDateFormat } from '../../testDateFormat';
import type { TestResult } from '../buildSymptomHistory';
import { symptomChartMessages, testResultText } from '../symptomChartMessages';
import { ClassicBox } from './ClassicBox';

/**
 * A date that can't be parsed gives NaN and is shown as it was received, because `formatDate`
 * can't format it.
 */
function TestResultRow({ completedOn = '', result }: TestResult) {
  const intl = useIntl();
  // Without a time, `Date.parse` assumes midnight in UTC. In Velmora that is the evening before.
  const day = Date.parse(`${completedOn}T00:00`);
  return (
    <Table.Row>
      <Table.Cell text={Number.isNaN(day) ? completedOn : intl.formatDate(day, testDateFormat)} />
      <Table.Cell text={testResultText(intl, result)} />
    </Table.Row>
  );
}

export function TestResultTable({ testResults }: { testResults: readonly TestResult[] }) {
  // Formatted here because `aria-label` needs a plain string. In the classic layout this label is
  // the only place where the title appears.
  const title = useIntl().formatMessage(selfCheckMessages.rudir19TestResults);
  const appUpgrade = useAppSelector(selectAppUpgrade);
  // Rows are keyed by date and result together, so two tests of one day with different results
  // stay apart.
  const table = (
    <Table fullWidth aria-label={title}>
      <Table.Head>
        <Table.Row>
          <Table.HeadCell text={symptomChartMessages.testDate} />
          <Table.HeadCell text={symptomChartMessages.result} />
        </Table.Row>
      </Table.Head>
      <Table.Body>
        {testResults.map((test) => (
          <TestResultRow key={`${test.completedOn}-${test.result}`} {...test} />
        ))}
      </Table.Body>
    </Table>
  );
  if (!appUpgrade) return <ClassicBox>{table}</ClassicBox>;
  return (
    <Panel>
      <Panel.Title as="h2" text={title} />
      <Panel.Content>{table}</Panel.Content>
    </Panel>
  );
}

import { DateTime } from 'luxon';
import { useIntl } from 'react-intl';
import { useAppSelector } from '@/core/store';
import { Panel, Table } from '@/ui';
import { selfCheckMessages } from '../../selfCheckMessages';
import { selectAppUpgrade } from '../../status';
import { testDateFormat } from '../../testDateFormat';
import type { TestResult } from '../buildSymptomHistory';
import { dayKeyOfAnswer } from '../dayKey';
import { symptomChartMessages, testResultText } from '../symptomChartMessages';
import { ClassicBox } from './ClassicBox';

function TestResultRow({ completedOn = '', result }: TestResult) {
  const intl = useIntl();
  const day = DateTime.fromISO(dayKeyOfAnswer(completedOn));
  return (
    <Table.Row>
      <Table.Cell
        text={day.isValid ? intl.formatDate(day.toJSDate(), testDateFormat) : completedOn}
      />
      <Table.Cell text={testResultText(intl, result)} />
    </Table.Row>
  );
}

export function TestResultTable({ testResults }: { testResults: readonly TestResult[] }) {
  const title = useIntl().formatMessage(selfCheckMessages.rudir19TestResults);
  const appUpgrade = useAppSelector(selectAppUpgrade);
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
      <Panel.Title text={title} />
      <Panel.Content>{table}</Panel.Content>
    </Panel>
  );
}

/*
 * Frames the latest check-in under a title that tells when it was made. The body is a table around
 * the rows passed as `children`, or a notice when no symptoms were reported. That body is built
 * once and then placed into one of two layouts, which the upgrade flag from the store selects. The
 * layouts differ in heading, date style and whether the table has column heads.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { useAppSelector } from '@/core/store';
import { selectAppUpgrade } from '@/state';
import { Panel, SmallText, Table } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { symptomChartMessages } from '../symptomChartMessages';
import { symptomSummaryMessages } from '../symptomSummaryMessages';
import { ClassicBox } from './ClassicBox';

/**
 * Paragraph margins are removed, so the padding alone sets the space around the two lines of text.
 */
const ClassicHeader = styled('div')(({ theme }) => ({
  padding: theme.spacing(1.5, 2),
  borderBottom: `1px solid ${theme.palette.gray.light}`,
  '& p': { margin: 0 },
}));

const Notice = styled('p')(({ theme }) => ({
  fontFamily: theme.typography.fontFamily,
  margin: theme.spacing(2),
  color: theme.palette.text.primary,
}));

type Props = {
  areThereSymptoms: boolean;
  /**
   * Date and time are both formatted from this one string, so it has to contain a time of day as
   * well.
   */
  latestDate: string;
  /** The table's rows. */
  children: ReactNode;
};

export function LastEntryBox({ areThereSymptoms, latestDate, children }: Props) {
  const { formatDate, formatMessage, formatTime } = useIntl();
  const appUpgrade = useAppSelector(selectAppUpgrade);
  const title = symptomChartMessages.lastEntryMessage;
  const time = formatTime(latestDate);

  // `children` is dropped when there are no symptoms. The table's label repeats the title, because
  // the visible title stands outside the table.
  const content = areThereSymptoms ? (
    <Table fullWidth aria-label={formatMessage(title)}>
      {appUpgrade && (
        <Table.Head>
          <Table.Row>
            <Table.HeadCell text={symptomSummaryMessages.symptomType} />
            <Table.HeadCell text={symptomSummaryMessages.reportedResult} />
          </Table.Row>
        </Table.Head>
      )}
      <Table.Body>{children}</Table.Body>
    </Table>
  ) : (
    <Notice>{formatMessage(symptomChartMessages.noSymptomsReported)}</Notice>
  );

  if (appUpgrade) {
    const date = formatDate(latestDate, { dateStyle: 'long' });
    return (
      <Panel>
        <Panel.Title
          as="h2"
          text={title}
          subtitle={{ ...symptomSummaryMessages.lastEntry, values: { date, time } }}
        />
        <Panel.Content>{content}</Panel.Content>
      </Panel>
    );
  }
  // The classic header uses abbreviated names for weekday and month, where the upgraded subtitle
  // spells the month out.
  const date = formatDate(latestDate, {
    weekday: 'short',
    year: 'numeric',
    month: 'short',
    day: 'numeric',
  });
  return (
    <ClassicBox>
      <ClassicHeader>
        <SmallText light text={title} />
        <SmallText bold text={{ ...commonMessages.formattedDateTime, values: { date, time } }} />
      </ClassicHeader>
      {content}
    </ClassicBox>
  );
}

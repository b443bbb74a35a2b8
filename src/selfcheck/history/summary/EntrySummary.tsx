/*
 * Summarises one check-in: its present symptoms, optionally its test results, and a link to the
 * full history. `useSymptomHistory` supplies the rows, their section configuration and the results
 * for the entry. The rows are then filtered and put into section order before `LastEntryBox` shows
 * them.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import { push, useAppDispatch, useAppSelector } from '@/core/store';
import type { ResponseIndexEntry } from '@/state';
import { selectAppUpgrade } from '@/state';
import { Button, Divider, glyphs, InheritColourIcon, UnderlinedLinkButton } from '@/ui';
import { selfCheckMessages } from '../../selfCheckMessages';
import { groupRows } from '../rows/groupRows';
import { withoutDuplicateBooleanRows } from '../symptomRow';
import { useSymptomHistory } from '../useSymptomHistory';
import { LastEntryBox } from './LastEntryBox';
import { LatestValueRow, latestValue } from './LatestValueRow';
import { TestResultTable } from './TestResultTable';

const Block = styled('div')(({ theme }) => ({
  fontFamily: theme.typography.fontFamily,
  display: 'grid',
  gap: theme.spacing(2),
  marginBlock: theme.spacing(3),
  textAlign: 'start',
}));

/**
 * Both layouts lead to the same place. The flag only changes how the link looks.
 */
function HistoryLink({ to }: { to: string }) {
  const dispatch = useAppDispatch();
  const text = selfCheckMessages.viewSymptomHistory;
  const open = () => dispatch(push(to));
  return useAppSelector(selectAppUpgrade) ? (
    <Button.Secondary
      text={text}
      startIcon={<Button.Icon icon={glyphs.chartScatter} />}
      onClick={open}
    />
  ) : (
    <UnderlinedLinkButton onClick={open}>
      <InheritColourIcon icon={glyphs.chartScatter} /> <FormattedMessage {...text} />
    </UnderlinedLinkButton>
  );
}

export type SummaryOptions = {
  showTestResult?: boolean;
  /** Hides a checkbox option if a severity question asks about the same symptom. */
  filterSymptoms?: boolean;
  showDivider?: boolean;
  /** Summarises the check-in after a vaccination instead of the symptom tracker. */
  isVaccineSymptoms?: boolean;
};

export default function EntrySummary(props: SummaryOptions & { entry: ResponseIndexEntry }) {
  const { entry, showTestResult, filterSymptoms, showDivider, isVaccineSymptoms } = props;
  const { symptomRows, summaryConfig, testResults } = useSymptomHistory(entry);
  // Nothing is shown without rows, not even test results or the link to the history.
  if (symptomRows.size === 0) return null;

  // Affects only the rows listed. Whether there are symptoms at all is judged below from the
  // unfiltered rows.
  const shownRows = filterSymptoms ? withoutDuplicateBooleanRows(symptomRows) : symptomRows;
  // Follows the order of the configured sections. Once any section has rows, rows outside the
  // sections are left out. Of the rest, only rows with a text and a truthy latest value stay, so a
  // symptom answered with no is not listed.
  const presentSymptoms = groupRows(shownRows, summaryConfig)
    .flatMap(({ rows }) => rows)
    .filter((row) => row.text && latestValue(row));
  // Results without a completion date are dropped. If none remain, the table is left out even when
  // `showTestResult` is set.
  const datedResults = testResults.filter(({ completedOn }) => completedOn);
  return (
    <>
      <Block>
        <LastEntryBox
          latestDate={entry.date}
          areThereSymptoms={[...symptomRows.values()].some(latestValue)}
        >
          {presentSymptoms.map((row) => (
            <LatestValueRow key={row.rowId} row={row} />
          ))}
        </LastEntryBox>
        {showTestResult && datedResults.length > 0 && (
          <TestResultTable testResults={datedResults} />
        )}
        <div>
          <HistoryLink to={`/selfcheck/history${isVaccineSymptoms ? '?vaccines=true' : ''}`} />
        </div>
      </Block>
      {showDivider && <Divider />}
    </>
  );
}

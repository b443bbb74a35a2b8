/*
 * Shows check-ins as charts that share one date axis. The screen picks the entries from the store
 * by the query string, and the panel turns them into rows with `useSymptomHistory` and owns the
 * date that the charts are drawn for. The axis changes this date, and the symptom rows and the
 * test results receive the same one, so they move together.
 */
import { styled } from '@mui/material/styles';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { parseQuery } from '@/core/query';
import type { ScreenProps } from '@/core/routing';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { AlertBanner } from '@/shell/appBar';
import { Screen } from '@/shell/frame';
import { LoadFailure } from '@/shell/widgets';
import type { ResponseIndexEntry } from '@/state';
import {
  BodyText,
  belowHeader,
  Container,
  HeaderBar,
  Heading1,
  LoadingStatus,
  PlanActionExitButton,
} from '@/ui';
import { selfCheckConstants } from '@/vocabulary';
import { selfCheckMessages } from '../selfCheckMessages';
import { NoticeColumn } from '../tracker/NoticeColumn';
import type { TestResult } from './buildSymptomHistory';
import { SymptomChart, widestChart } from './charts/SymptomChart';
import { selectSymptomTrackerEntries, selectVaccineAdverseEventEntries } from './historyEntries';
import { SymptomRows } from './rows/SymptomRows';
import {
  SymptomChartType,
  type SymptomRow,
  type ValuesByDay,
  withoutDuplicateBooleanRows,
} from './symptomRow';
import { symptomSummaryMessages } from './symptomSummaryMessages';
import { useSymptomHistory } from './useSymptomHistory';

// The names of the months grow with the text size.
const axisHeight = '56px + 1.5rem';

// No padding at the sides, since each chart leaves its own margins.
const Main = styled('main')(({ theme }) => ({
  maxWidth: widestChart,
  margin: theme.spacing(0, 'auto', 4),
}));

/**
 * Stays in place while the rows scroll beneath it. Without its own background and the raised
 * z-index, the charts would show through the dates.
 */
const StickyAxis = styled('div')(({ theme }) => ({
  position: 'sticky',
  top: belowHeader,
  zIndex: 1,
  backgroundColor: theme['default-white-background-colour'],
}));

/**
 * Passes the results through the same component as the symptoms, as one row in a section built
 * here, since they have no section in the questionnaire's configuration.
 */
function TestResultRows({ results, currentDate }: { results: TestResult[]; currentDate: Date }) {
  const { formatMessage } = useIntl();
  // Serves as map key, row id and section id. The row names its section by this id, so the two
  // must stay equal.
  const id = selfCheckConstants.TEST_RESULT_LINK_ID;
  const data: ValuesByDay = {};
  // The results are sorted newest first, so each day keeps the newest one.
  for (const { completedOn, result } of results) {
    // A result without a date has no day on the chart and is skipped. `??=` writes only to an
    // empty day: if "positive" and then "negative" arrive for one day, "positive" stays.
    if (completedOn) data[completedOn] ??= result;
  }
  const row: SymptomRow = {
    text: formatMessage(selfCheckMessages.rudir19TestResult),
    data,
    chartType: SymptomChartType.positiveNegativeIndeterminate,
    summarySectionId: id,
    rowId: id,
  };
  const sections = [{ id, name: formatMessage(selfCheckMessages.rudir19TestResults) }];
  return (
    <SymptomRows
      symptomRows={new Map([[id, row]])}
      config={{ sections }}
      currentDate={currentDate}
    />
  );
}

type PanelProps = { entries: readonly ResponseIndexEntry[]; filterSymptoms: boolean };

function SymptomHistoryPanel({ entries, filterSymptoms }: PanelProps) {
  const { symptomRows, summaryConfig, testResults, isRestoring, retryRestore, ...history } =
    useSymptomHistory(entries);
  // The initializer runs only on the first render. Later renders, such as those during a restore,
  // keep the day that the user has moved to.
  const [currentDate, setCurrentDate] = useState(() => new Date());
  // The newest check-in decides which rows there are, so the others wait for it while it is fetched.
  const hasRows = symptomRows.size > 0 && !(isRestoring && history.isNewestMissing);
  // These conditions are independent, so a failed restore is reported above the rows without
  // hiding them. The loading status needs the absence of rows: charts that the cache can already
  // fill stay visible while older check-ins are fetched.
  return (
    <>
      <LoadingStatus loading={isRestoring && !hasRows} />
      {retryRestore && (
        <Container.Wide>
          <LoadFailure message={symptomSummaryMessages.restoreFailed} retry={retryRestore} />
        </Container.Wide>
      )}
      {entries.length === 0 && (
        <NoticeColumn>
          <BodyText text={symptomSummaryMessages.noEntries} />
        </NoticeColumn>
      )}
      {hasRows && (
        <>
          <StickyAxis>
            <SymptomChart
              chartType={SymptomChartType.dateAxis}
              currentDate={currentDate}
              setCurrentDate={setCurrentDate}
            />
          </StickyAxis>
          <SymptomRows
            symptomRows={filterSymptoms ? withoutDuplicateBooleanRows(symptomRows) : symptomRows}
            config={summaryConfig}
            currentDate={currentDate}
          />
          <TestResultRows results={testResults} currentDate={currentDate} />
        </>
      )}
    </>
  );
}

/** The daily check-ins as charts; with "?vaccines=true", those after a vaccination. */
export function SymptomHistoryScreen({ location }: ScreenProps) {
  const { vaccines } = parseQuery(location.search);
  // Only the selector depends on the query. The hook itself runs on every render, as React
  // requires.
  const entries = useAppSelector(
    vaccines ? selectVaccineAdverseEventEntries : selectSymptomTrackerEntries,
  );
  return (
    <Screen
      title={selfCheckMessages.symptomTrackerHistory}
      // A focused mark must not hide behind the header and the axis.
      style={{ scrollPaddingTop: `calc(${belowHeader} + ${axisHeight})` }}
    >
      <AlertBanner />
      <HeaderBar>
        <PlanActionExitButton />
        <Heading1 text={selfCheckMessages.symptomTrackerHistory} />
      </HeaderBar>
      <Main>
        <SymptomHistoryPanel entries={entries} filterSymptoms={runtimeConfig.isEVApp} />
      </Main>
    </Screen>
  );
}

export default SymptomHistoryScreen;

/*
 * Works out when the next test is due and shows that date with the required interval. Both the due
 * date and the wording of the interval rest on hoursBetweenTests, which converts the interval to
 * hours.
 */
import { styled } from '@mui/material/styles';
import { FormattedDate } from 'react-intl';
import type { Patient } from '@/fhir';
import { BodyText, glyphs, Heading2, InheritColourIcon, KitText } from '@/ui';
import type { TestingFrequency } from '@/vocabulary';
import { testingFrequencyMessages } from '@/workflows';
import { selfCheckMessages } from '../selfCheckMessages';
import { testDateFormat } from '../testDateFormat';
import { hourInMs } from './labTestResult';

const DueDate = styled('div')(({ theme }) => ({
  fontFamily: theme.typography.fontFamily,
  display: 'flex',
  alignItems: 'center',
  gap: theme.spacing(1.5),
  padding: theme.spacing(2),
  border: `1px solid ${theme.palette.grey[300]}`,
  borderRadius: theme.shape.borderRadius,
  color: theme.palette.text.primary,
}));

// Organisations set the interval in hours, but FHIR allows other units too. For months and years,
// the average length is used.
const hoursPerUnit = new Map(
  Object.entries({ s: 1 / 3600, min: 1 / 60, h: 1, d: 24, wk: 168, mo: 730.5, a: 8766 }),
);

/** Returns undefined for a one-time test or an unknown unit. */
function hoursBetweenTests({ repeating, duration }: TestingFrequency): number | undefined {
  // Codes are compared in lower case, so "WK" counts as a week and a value of 1 gives 168 hours.
  const unit = hoursPerUnit.get(duration?.code?.toLowerCase() ?? '');
  // A value of 0 also yields undefined, so callers can treat every falsy result as having no
  // interval.
  return repeating && unit && duration?.value ? duration.value * unit : undefined;
}

/**
 * An interval of 72 hours is worded with 3 days, while exactly 24 hours has a message of its own.
 * The result is an element, which UpcomingTest inserts into a longer sentence.
 */
export function formatTestingFrequency(frequency?: TestingFrequency | null) {
  const { noFrequency, nonRepeating, day1, day } = testingFrequencyMessages;
  if (!frequency) return <KitText text={noFrequency} />;
  const hours = hoursBetweenTests(frequency);
  if (!hours) return <KitText text={nonRepeating} />;
  return <KitText text={hours === 24 ? day1 : { ...day, values: { hours, day: hours / 24 } }} />;
}

type Props = { patient?: Patient; lastTestDate?: string; orgFreq: TestingFrequency };

/** When the next test is due, even if that day has passed. */
export function UpcomingTest({ patient, lastTestDate = '', orgFreq }: Props) {
  // The patient's frequency replaces the organisation's as a whole. If it is a one-time test,
  // nothing is shown, even if the organisation repeats its tests.
  const frequency = patient?.testingFrequency ?? orgFreq;
  const hours = hoursBetweenTests(frequency);
  // Without an interval this is undefined, and with a missing or unreadable date it is NaN; the
  // next check catches both. A test on 1 March at noon plus 72 hours is due on 4 March at noon.
  const dueTime = hours && Date.parse(lastTestDate) + hours * hourInMs;
  if (!dueTime) return null;

  const values = { freq: formatTestingFrequency(frequency) };
  return (
    <section data-qa-id="test-frequency">
      <Heading2 text={selfCheckMessages.upcomingTest} />
      <BodyText light text={{ ...selfCheckMessages.frequencyInstructions, values }} />
      <DueDate>
        <InheritColourIcon icon={glyphs.calendar} size="lg" />
        <FormattedDate value={dueTime} {...testDateFormat} />
      </DueDate>
    </section>
  );
}

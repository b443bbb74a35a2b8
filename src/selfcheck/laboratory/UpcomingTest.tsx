import { styled } from '@mui/material/styles';
import { DateTime, type Duration } from 'luxon';
import { FormattedDate } from 'react-intl';
import { convertFhirDurationToMoment, type Patient } from '@/fhir';
import { BodyText, glyphs, Heading2, InheritColourIcon, KitText } from '@/ui';
import type { TestingFrequency } from '@/vocabulary';
import { testingFrequencyMessages } from '@/workflows';
import { selfCheckMessages } from '../selfCheckMessages';
import { testDateFormat } from '../testDateFormat';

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

/** The time between two tests; nothing for a one-time test or an unknown unit. */
function intervalOf({ repeating, duration }: TestingFrequency): Duration | undefined {
  if (!repeating || !duration?.value) return undefined;
  try {
    const interval = convertFhirDurationToMoment(duration);
    return interval.toMillis() > 0 ? interval : undefined;
  } catch {
    return undefined;
  }
}

export function formatTestingFrequency(frequency?: TestingFrequency | null) {
  const { noFrequency, nonRepeating, day1, day } = testingFrequencyMessages;
  if (!frequency) return <KitText text={noFrequency} />;
  const hours = intervalOf(frequency)?.as('hours');
  if (!hours) return <KitText text={nonRepeating} />;
  return <KitText text={hours === 24 ? day1 : { ...day, values: { hours, day: hours / 24 } }} />;
}

type Props = { patient?: Patient; lastTestDate?: string; orgFreq: TestingFrequency };

/** When the next test is due, even if that day has passed. */
export function UpcomingTest({ patient, lastTestDate = '', orgFreq }: Props) {
  const frequency = patient?.testingFrequency ?? orgFreq;
  const interval = intervalOf(frequency);
  const dueDate = interval && DateTime.fromISO(lastTestDate).plus(interval);
  if (!dueDate?.isValid) return null;

  const values = { freq: formatTestingFrequency(frequency) };
  return (
    <section data-qa-id="test-frequency">
      <Heading2 text={selfCheckMessages.upcomingTest} />
      <BodyText light text={{ ...selfCheckMessages.frequencyInstructions, values }} />
      <DueDate>
        <InheritColourIcon icon={glyphs.calendar} size="lg" />
        <FormattedDate value={dueDate.toJSDate()} {...testDateFormat} />
      </DueDate>
    </section>
  );
}

import { styled } from '@mui/material/styles';
import type { ChartWindow } from './chartWindow';

// Stands in the empty lower part of the chart. Where large text breaks the dates after the month,
// the row becomes higher.
const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  boxSizing: 'border-box',
  minHeight: 39,
  marginTop: -39,
  paddingTop: 10,
  color: theme.palette.text.secondary,
  fontFamily: theme.typography.fontFamily,
  fontSize: 'min(0.7875rem, 8vw)',
  lineHeight: 1.25,
  textAlign: 'center',
  '& > span': { flex: '1 1 0', minWidth: 0 },
}));

/** The month and day of each day of a chart. */
export function DateLabels({ days, dayWidth, width }: ChartWindow) {
  const percent = (length: number) => `${(100 * length) / width}%`;
  const [start = 0, end = 0] = [days[0]?.cx, days.at(-1)?.cx];
  return (
    <Row
      aria-hidden
      style={{
        paddingLeft: percent(start - dayWidth / 2),
        paddingRight: percent(width - end - dayWidth / 2),
      }}
    >
      {days.map(({ x, date }) => (
        <span key={x}>
          {date.getMonth() + 1}/<wbr />
          {x}
        </span>
      ))}
    </Row>
  );
}

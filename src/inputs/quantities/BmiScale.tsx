import { styled } from '@mui/material/styles';
import { FormattedMessage, useIntl } from 'react-intl';
import { inForcedColours, variables } from '@/ui';
import { bmiMessages as messages } from './bmiMessages';

const lowest = 10;
const highest = 40;

const segments = [
  { label: messages.under, width: '28.3%', colour: 'purple' },
  { label: messages.normal, width: '21.7%', colour: 'green' },
  { label: messages.over, width: '16.66%', colour: 'yellow' },
  { label: messages.obese, width: '33.33%', colour: 'red' },
] as const;

// The scale runs from left to right, even in right-to-left languages.
const Frame = styled('div')({ marginTop: '0.75rem', direction: 'ltr' });

const Marker = styled('div')({
  position: 'relative',
  width: 'fit-content',
  transform: 'translateX(-50%)',
  transition: 'left 0.3s ease-out',
  fontWeight: 700,
  whiteSpace: 'nowrap',
  '@media (prefers-reduced-motion: reduce)': { transition: 'none' },
  '&::after': {
    content: '""',
    display: 'block',
    width: 0,
    marginInline: 'auto',
    border: '0.4rem solid transparent',
    borderTopColor: 'currentColor',
    borderBottomWidth: 2,
    // The transparent sides make the border a triangle.
    forcedColorAdjust: 'none',
    [inForcedColours]: { borderTopColor: 'CanvasText' },
  },
});

const Track = styled('div')({
  // The colours mark the ranges, also in high-contrast modes.
  forcedColorAdjust: 'none',
  display: 'flex',
  overflow: 'hidden',
  borderRadius: '0.25rem',
  // With large text, the names still fit into their segments.
  fontSize: 'min(0.75rem, 3.9vw, 20px)',
  fontWeight: 700,
  lineHeight: '2rem',
  textAlign: 'center',
});

/** The marker is placed at the exact BMI and shows the rounded one. */
export function BmiScale({ bmi = lowest, rounded }: { bmi?: number; rounded?: number }) {
  const { formatNumber } = useIntl();
  const share = (Math.min(Math.max(bmi, lowest), highest) - lowest) / (highest - lowest);
  const textOf = (shown: number) => {
    if (shown > highest) return `> ${highest}`;
    return shown < lowest ? `< ${lowest}` : formatNumber(shown, { minimumFractionDigits: 1 });
  };
  return (
    <Frame>
      <Marker style={{ left: `${share * 100}%` }}>
        {rounded === undefined ? '\u00a0' : textOf(rounded)}
      </Marker>
      <Track aria-hidden>
        {segments.map(({ label, width, colour }) => (
          <div
            key={colour}
            style={{
              width,
              background: variables[`status-${colour}-background-colour`],
              color: variables[`status-${colour}-text-colour`],
            }}
          >
            <FormattedMessage {...label} />
          </div>
        ))}
      </Track>
    </Frame>
  );
}

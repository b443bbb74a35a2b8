import { keyframes, styled } from '@mui/material/styles';
import type { ComponentPropsWithRef } from 'react';
import { inForcedColours } from '../theme/forcedColours';
import { solvanePalette } from '../theme/solvanePalette';

const rest = { fill: solvanePalette.blue };

const flash = keyframes({
  '0%': rest,
  '10%': { fill: solvanePalette.teal },
  '90%, 100%': rest,
});

const breathe = keyframes({ '50%': { opacity: 0.4 } });

const Mark = styled('svg')({
  overflow: 'visible',
  '& path': { ...rest, animation: `${flash} 0.8s linear infinite` },
  '@media (prefers-reduced-motion: reduce)': {
    animation: `${breathe} 3s ease infinite`,
    '& path': { animation: 'none' },
  },
  [inForcedColours]: {
    animation: `${breathe} 3s ease infinite`,
    '& path': { animation: 'none', fill: 'CanvasText' },
  },
});

const petal = 'M500 440C430 350 430 150 500 40c70 110 70 310 0 400z';
const petals = [1, 2, 3, 4, 5, 6, 7, 8];

type Props = ComponentPropsWithRef<'svg'> & { extraSmall?: boolean };

/** Hidden from screen readers by default: the caller has to announce in words what is loading. */
export const Spinner = ({ extraSmall, ...mark }: Props) => (
  <Mark
    viewBox="0 0 1000 1000"
    height={extraSmall ? 33 : 100}
    aria-hidden
    data-qa-id="spinner"
    {...mark}
  >
    {petals.map((place) => (
      <path
        key={place}
        d={petal}
        transform={`rotate(${45 * (place - 1)} 500 500)`}
        // Negative delays start the animation in its middle, so that the petals light up in turn
        // from the first frame.
        style={{ animationDelay: `${(place - 9) / 10}s` }}
      />
    ))}
  </Mark>
);

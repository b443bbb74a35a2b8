import { styled } from '@mui/material/styles';
import { inForcedColours } from '@/ui';

/** An SVG that scales to the width of its parent element. */
export const ChartSvg = styled('svg')(({ theme }) => ({
  display: 'block',
  width: '100%',
  fill: theme.palette.text.primary,
  fontFamily: theme.typography.fontFamily,
  '& :focus': { outline: 'none' },
  '& :focus-visible': { outline: `1.5px solid ${theme.palette.primary.main}`, outlineOffset: 1 },
  // The dots keep their colours, which show the severity.
  [inForcedColours]: {
    color: 'CanvasText',
    '& text': { fill: 'CanvasText' },
    '& :focus-visible': { outlineColor: 'Highlight' },
  },
}));

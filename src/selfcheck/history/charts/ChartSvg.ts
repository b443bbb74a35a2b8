import { styled } from '@mui/material/styles';

/** An SVG that scales to the width of its parent element. */
export const ChartSvg = styled('svg')(({ theme }) => ({
  display: 'block',
  width: '100%',
  fill: theme.palette.text.primary,
  fontFamily: theme.typography.fontFamily,
  fontSize: 10,
  '& :focus': { outline: 'none' },
  '& :focus-visible': { outline: `1.5px solid ${theme.palette.primary.main}`, outlineOffset: 1 },
}));

import { keyframes, styled } from '@mui/material/styles';

const fade = keyframes({ '0%, 60%, 100%': { opacity: 0.2 }, '30%': { opacity: 1 } });

const Dots = styled('span')({
  fontSize: '1.5rem',
  fontWeight: 'bold',
  lineHeight: 1,
  letterSpacing: '0.1em',
  '& > span': { animation: `${fade} 1.2s infinite` },
  '& > span:nth-of-type(2)': { animationDelay: '0.2s' },
  '& > span:nth-of-type(3)': { animationDelay: '0.4s' },
  '@media (prefers-reduced-motion: reduce)': { '& > span': { animation: 'none' } },
});

/** Animated dots that replace a control or a value while it loads. */
export const DottingLoader = () => (
  <Dots className="dotting">
    <span>.</span>
    <span>.</span>
    <span>.</span>
  </Dots>
);

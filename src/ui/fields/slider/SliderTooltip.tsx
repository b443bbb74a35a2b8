/*
 * Draws a bubble that follows the thumb and shows the value, or a question mark while there is
 * none. Its position comes from the CSS variable `--thumb-centre`, which `SliderInput` sets on the
 * element around it.
 */
import { styled } from '@mui/material/styles';
import { type ReactNode, useLayoutEffect } from 'react';
import { useSliderDispatch, useSliderState } from './SliderProvider';

/**
 * The padding leaves room for the 10px triangle below the bubble.
 */
const Area = styled('div')({ position: 'relative', paddingBottom: 10 });

/**
 * Moving the bubble back by 62.5px, half its width, centres it on the thumb. `SliderInput` repeats
 * these measures for the pointer area over the tooltip, so change both together.
 */
const Bubble = styled('div')(({ theme: { palette, shadows } }) => ({
  position: 'relative',
  insetInlineStart: 'calc(var(--thumb-centre) - 62.5px)',
  display: 'grid',
  placeContent: 'center',
  boxSizing: 'border-box',
  width: 125,
  // Room for three lines.
  height: 'clamp(60px, 3.75rem, 80px)',
  padding: '0 4px',
  border: `1px solid ${palette.grey[600]}`,
  borderRadius: 5,
  backgroundColor: palette.background.paper,
  boxShadow: shadows[2],
  // As large as a word has room.
  fontSize: 'min(0.9375rem, 20px)',
  lineHeight: 1.2,
  textAlign: 'center',
  '&.inactive': { backgroundColor: palette.grey[100], boxShadow: 'none', fontSize: 30 },
  '&::after': {
    content: '""',
    position: 'absolute',
    top: '100%',
    left: 'calc(50% - 10px)',
    border: '10px solid transparent',
    borderTopColor: palette.grey[600],
    // The transparent sides make the border a triangle.
    forcedColorAdjust: 'none',
    borderBottom: 0,
  },
}));

/** The bubble above the thumb. Screen readers get the value from the input. */
export function SliderTooltip({ children }: { children?: ReactNode }) {
  const { value, numericValue } = useSliderState();
  const dispatch = useSliderDispatch();
  // As a layout effect, this adds the margins beside the track before the first paint, so the
  // slider does not jump. Unmounting takes them away again.
  useLayoutEffect(() => {
    dispatch({ type: 'setHasTooltip', payload: true });
    return () => dispatch({ type: 'setHasTooltip', payload: false });
  }, [dispatch]);

  const isEmpty = value === undefined;
  return (
    <Area aria-hidden>
      <Bubble className={isEmpty ? 'inactive' : undefined}>
        {children ?? (isEmpty ? '?' : numericValue)}
      </Bubble>
    </Area>
  );
}

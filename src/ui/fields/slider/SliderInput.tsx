import { styled, type Theme } from '@mui/material/styles';
import { type CSSProperties, type PointerEvent, type ReactNode, useRef } from 'react';
import { focusRing } from '../../theme/focusRing';
import { inForcedColours, markInForcedColours } from '../../theme/forcedColours';
import { useSliderDispatch, useSliderState } from './SliderProvider';
import { thumbCentre, thumbSize } from './sliderScale';

const debounceInMs = 30;
const fillColour = '#034533';

// The ticks come first in the markup and stand below the track.
const Block = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  maxWidth: 600,
  '&.has-tooltip': { marginInline: 50 },
  // Extends the input over the tooltip, so that the tooltip reacts to the pointer like the input
  // itself.
  '&.has-tooltip input::before': {
    content: '""',
    position: 'absolute',
    insetInlineStart: 'calc(var(--thumb-centre) - 62.5px)',
    bottom: '100%',
    width: 125,
    height: 'calc(clamp(60px, 3.75rem, 80px) + 10px)',
  },
});

const Track = styled('div')(({ theme }) => {
  const bar = {
    content: '""',
    position: 'absolute',
    insetInlineStart: 0,
    top: 'calc(50% - 2px)',
    height: 4,
    borderRadius: 2,
  } as const;
  return {
    position: 'relative',
    height: thumbSize,
    '&::before': {
      ...bar,
      width: '100%',
      backgroundColor: theme.palette.grey[400],
      ...markInForcedColours,
    },
    '&::after': {
      ...bar,
      width: `calc(var(--thumb-centre) - ${thumbSize / 2}px)`,
      backgroundColor: fillColour,
      [inForcedColours]: { backgroundColor: 'Highlight' },
    },
  };
});

// Styles the slider's thumb with a separate CSS rule for each browser engine, because browsers
// ignore a whole rule if they do not know one of its selectors.
const thumb = (prefix: string, look: object) => ({
  [`${prefix}::-webkit-slider-thumb`]: look,
  [`${prefix}::-moz-range-thumb`]: look,
});

const Range = styled('input')(({ theme }: { theme: Theme }) => ({
  appearance: 'none',
  position: 'absolute',
  zIndex: 1,
  width: '100%',
  height: '100%',
  margin: 0,
  borderRadius: thumbSize,
  backgroundColor: 'transparent',
  cursor: 'pointer',
  '&:focus-visible': focusRing(theme),
  '&:disabled': { cursor: 'not-allowed' },
  ...thumb('&', {
    appearance: 'none',
    boxSizing: 'border-box',
    width: thumbSize,
    height: thumbSize,
    border: `2px solid ${fillColour}`,
    borderRadius: '50%',
    backgroundColor: theme.palette.background.paper,
  }),
  ...thumb('&:focus-visible', focusRing(theme)),
  ...thumb('&:disabled', { backgroundColor: theme.palette.grey[400] }),
}));

export type SliderInputProps = {
  id?: string;
  'aria-labelledby'?: string;
  'aria-label'?: string;
  'aria-describedby'?: string;
  disabled?: boolean;
  /** What screen readers say, indexed by value. */
  valueLabels?: readonly string[];
  children?: ReactNode;
};

export function SliderInput({ valueLabels, children, ...input }: SliderInputProps) {
  const { min, max, step, numericValue, tooltipOffset, hasTooltip, pendingValue, onChange } =
    useSliderState();
  const dispatch = useSliderDispatch();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** True from the start of a touch until the pointer moves: the touch may become a scroll. */
  const mayScroll = useRef(false);

  const report = ({ currentTarget }: { currentTarget: HTMLInputElement }) => {
    const value = Number.parseInt(currentTarget.value, 10);
    dispatch({ type: 'setPendingValue', payload: value });
    if (mayScroll.current) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      onChange(value);
      dispatch({ type: 'setPendingValue' });
    }, debounceInMs);
  };

  // A touch moves the thumb at once, even if it then scrolls the page. So its value is reported
  // only when the pointer moves or is lifted. When the page scrolls, the browser fires
  // pointercancel, which discards the value.
  const touchHandlers = {
    onPointerDown({ pointerType }: PointerEvent) {
      mayScroll.current = pointerType !== 'mouse';
    },
    onPointerMove() {
      mayScroll.current = false;
    },
    onPointerUp(event: PointerEvent<HTMLInputElement>) {
      mayScroll.current = false;
      if (event.pointerType !== 'mouse') report(event);
    },
    onPointerCancel() {
      mayScroll.current = false;
      clearTimeout(timer.current);
      dispatch({ type: 'setPendingValue' });
    },
  };

  return (
    <Block
      className={hasTooltip ? 'has-tooltip' : undefined}
      style={{ '--thumb-centre': thumbCentre(tooltipOffset) } as CSSProperties}
    >
      {children}
      <Track>
        <Range
          {...input}
          type="range"
          min={min}
          max={max}
          step={step}
          value={numericValue}
          aria-valuemin={min}
          aria-valuemax={max}
          aria-valuenow={numericValue}
          aria-valuetext={valueLabels ? valueLabels[numericValue] : String(numericValue)}
          aria-orientation="horizontal"
          onChange={report}
          {...(!input.disabled && touchHandlers)}
          // Clicking the thumb at its current position fires no change event, but chooses that
          // value.
          onClick={pendingValue === undefined ? report : undefined}
        />
      </Track>
    </Block>
  );
}

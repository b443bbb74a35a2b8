/*
 * Draws clickable marks along a slider's track. The scale and `onChange` come from the shared
 * slider state, `tickValues` picks the values, and `thumbCentre` puts each mark where the thumb's
 * centre would rest. Clicking a mark reports its value, unless the slider is disabled.
 */
import { styled } from '@mui/material/styles';
import { useSliderState } from './SliderProvider';
import { thumbCentre, thumbSize, tickValues } from './sliderScale';

const Row = styled('div')({ position: 'relative', order: 1, height: thumbSize });

const Mark = styled('div')(({ theme }) => ({
  position: 'absolute',
  width: thumbSize,
  height: thumbSize,
  marginInlineStart: -thumbSize / 2,
  cursor: 'pointer',
  '.disabled > &': { cursor: 'not-allowed' },
  '&.on-step::before': {
    content: '""',
    display: 'block',
    width: 0,
    height: 20,
    margin: 'auto',
    borderInlineStart: `2px solid ${theme.palette.grey[400]}`,
  },
}));

/** Tick marks that can be clicked. Keyboard users move the thumb instead. */
export function Ticks({ numberOfTicks }: { numberOfTicks?: number }) {
  const { min, max, step, disabled, onChange } = useSliderState();
  // Values are rounded but marks are spaced by index: from 0 to 10 with four ticks, 0, 3, 7 and 10
  // stand at 0, 33.3, 66.7 and 100 per cent.
  const values = tickValues({ min, max, step }, numberOfTicks);
  return (
    <Row aria-hidden className={disabled ? 'disabled' : undefined}>
      {values.map((value, index) => (
        <Mark
          key={value}
          data-tick={value}
          className={(value - min) % step === 0 ? 'on-step' : undefined}
          style={{ insetInlineStart: thumbCentre((100 * index) / Math.max(values.length - 1, 1)) }}
          onClick={disabled ? undefined : () => onChange(value)}
        />
      ))}
    </Row>
  );
}

import { styled } from '@mui/material/styles';
import { type CSSProperties, type ReactNode, type TouchEvent, useRef, useState } from 'react';
import { useDirection } from '../theme/useDirection';

const View = styled('div')({
  position: 'relative',
  height: '100%',
  overflow: 'hidden',
  // The browser handles vertical panning only. Horizontal movement is left to the touch handlers.
  touchAction: 'pan-y',
});

const Track = styled('div')<{ $isHeld: boolean }>(({ $isHeld }) => ({
  height: '100%',
  transition: $isHeld ? 'none' : 'transform 0.35s cubic-bezier(0.15, 0.3, 0.25, 1)',
  '@media (prefers-reduced-motion: reduce)': { transition: 'none' },
}));

const Pane = styled('div')({ position: 'absolute', top: 0, width: '100%', height: '100%' });

/** Minimum length of a swipe, as a fraction of the view's width. */
const farEnough = 0.15;

type Props = {
  index: number;
  /** Indexes of the slides to render, including the current one. A swipe stays in this range. */
  places: readonly number[];
  onChange: (index: number) => void;
  children: (index: number) => ReactNode;
  style?: CSSProperties;
};

/** Shows the slide at `index`, and changes to the next or previous one on a swipe. */
export function SwipeView({ index, places, onChange, children, style }: Props) {
  const onwards = useDirection() === 'rtl' ? 1 : -1;
  const start = useRef<number>(undefined);
  const [way, setWay] = useState(0);

  const begin = ({ touches }: TouchEvent) => {
    start.current = touches.length === 1 ? touches[0]?.clientX : undefined;
  };
  const follow = ({ touches, currentTarget }: TouchEvent) => {
    if (start.current === undefined || !touches[0]) return;
    setWay((touches[0].clientX - start.current) / currentTarget.clientWidth);
  };
  const letGo = () => {
    const neighbour = index + Math.sign(way) * onwards;
    if (Math.abs(way) > farEnough && places.includes(neighbour)) onChange(neighbour);
    start.current = undefined;
    setWay(0);
  };

  const shift = index * onwards + way;
  return (
    <View
      style={style}
      onTouchStart={begin}
      onTouchMove={follow}
      onTouchEnd={letGo}
      onTouchCancel={letGo}
    >
      <Track $isHeld={way !== 0} style={{ transform: `translateX(${shift * 100}%)` }}>
        {places.map((place) => (
          <Pane
            key={place}
            style={{ insetInlineStart: `${place * 100}%` }}
            aria-hidden={place !== index}
            inert={place !== index}
          >
            {children(place)}
          </Pane>
        ))}
      </Track>
    </View>
  );
}

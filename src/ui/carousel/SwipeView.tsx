import { styled } from '@mui/material/styles';
import { type CSSProperties, type ReactNode, type TouchEvent, useRef, useState } from 'react';
import { useDirection } from '../theme/useDirection';

const View = styled('div')({
  position: 'relative',
  height: '100%',
  overflow: 'hidden',
  // Up and down the page scrolls; along the row the finger moves the slides.
  touchAction: 'pan-y',
});

const Track = styled('div')<{ $isHeld: boolean }>(({ $isHeld }) => ({
  height: '100%',
  transition: $isHeld ? 'none' : 'transform 0.35s cubic-bezier(0.15, 0.3, 0.25, 1)',
  '@media (prefers-reduced-motion: reduce)': { transition: 'none' },
}));

const Pane = styled('div')({ position: 'absolute', top: 0, width: '100%', height: '100%' });

/** Of the view's width; a shorter way is no swipe. */
const farEnough = 0.15;

type Props = {
  index: number;
  /** The places around the shown one that can be swiped to, itself included. */
  places: readonly number[];
  onChange: (index: number) => void;
  children: (index: number) => ReactNode;
  style?: CSSProperties;
};

/** Shows one of a row of slides, and lets the finger draw in its neighbours. */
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

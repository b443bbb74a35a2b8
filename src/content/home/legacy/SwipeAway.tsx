import { styled } from '@mui/material/styles';
import { type ReactNode, type TouchEvent, useRef, useState } from 'react';

const Room = styled('div')({ position: 'relative' });

const SwipeArchivePanel = styled('div')(({ theme }) => ({
  position: 'absolute',
  inset: '12.5% 0',
  display: 'flex',
  alignItems: 'center',
  paddingInline: theme.spacing(2),
  borderRadius: '2%',
  backgroundColor: theme.palette.complete.main,
  color: theme.palette.common.white,
}));

const Card = styled('div')({
  position: 'relative',
  // Up and down the page scrolls; to the side the finger moves the card.
  touchAction: 'pan-y',
  transition: 'transform 150ms ease-out',
  '&.held': { transition: 'none' },
  '@media (prefers-reduced-motion: reduce)': { transition: 'none' },
});

/** Part of the card's width that a swipe must cover to count. */
const farEnough = 0.35;

type Props = {
  /** Rendered behind the card and visible while the card is being swiped. */
  panel: ReactNode;
  onSwipe: () => void;
  isBlocked: boolean;
  children: ReactNode;
};

/** Makes a card that can be swiped away to the right. */
export function SwipeAway({ panel, onSwipe, isBlocked, children }: Props) {
  const start = useRef<number>(undefined);
  const [way, setWay] = useState(0);

  const begin = ({ touches }: TouchEvent) => {
    start.current = touches.length === 1 ? touches[0]?.clientX : undefined;
  };
  const wayOf = ({ changedTouches, currentTarget }: TouchEvent) => {
    const finger = changedTouches[0];
    if (isBlocked || start.current === undefined || !finger) return 0;
    return Math.max((finger.clientX - start.current) / currentTarget.clientWidth, 0);
  };
  const letGo = () => {
    start.current = undefined;
    setWay(0);
  };

  const end = (event: TouchEvent) => {
    // Computes the distance again, since the state `way` may lack the last moves if a slow phone
    // has not rendered them yet.
    if (wayOf(event) > farEnough) onSwipe();
    letGo();
  };

  return (
    <Room>
      {way > 0 && <SwipeArchivePanel aria-hidden>{panel}</SwipeArchivePanel>}
      <Card
        className={way > 0 ? 'held' : undefined}
        style={{ transform: way > 0 ? `translateX(${way * 100}%)` : undefined }}
        onTouchStart={begin}
        onTouchMove={(event) => setWay(wayOf(event))}
        onTouchEnd={end}
        onTouchCancel={letGo}
      >
        {children}
      </Card>
    </Room>
  );
}

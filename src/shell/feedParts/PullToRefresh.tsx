/*
 * Turns a downward drag at the top of the content into a refresh. `begin` records where the finger
 * landed, `pull` converts its path into the indicator's height, and `release` runs `onRefresh` if
 * that height reached the full 64 pixels. Outside the native app, or without `onRefresh`, the
 * children are rendered without a wrapper.
 */
import { styled } from '@mui/material/styles';
import { type ReactNode, type TouchEvent, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { nativeBridge } from '@/core/native';
import { appCommonMessages, Spinner } from '@/ui';

const indicatorHeight = 64;

const Indicator = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
});

/**
 * Checks the touched element and its ancestors, as any of them may be the one that scrolls.
 */
function isScrolledToTop(target: EventTarget): boolean {
  for (let element = target as Element | null; element; element = element.parentElement) {
    if (element.scrollTop > 0) return false;
  }
  return true;
}

type Props = { onRefresh?: () => unknown; children?: ReactNode };

function PullArea({ onRefresh, children }: Props) {
  const { formatMessage } = useIntl();
  const start = useRef<{ x: number; y: number }>(undefined);
  const [pulled, setPulled] = useState(0);
  const [isRefreshing, setIsRefreshing] = useState(false);

  function begin({ target, touches: { 0: finger } }: TouchEvent): void {
    const canPull = finger && !isRefreshing && isScrolledToTop(target);
    start.current = canPull ? { x: finger.clientX, y: finger.clientY } : undefined;
  }

  function pull({ touches: { 0: finger } }: TouchEvent): void {
    if (!finger || !start.current) return;
    // Half the distance counts: 100 pixels down give a height of 50, and 128 or more give the full
    // 64.
    const down = finger.clientY - start.current.y;
    const aside = Math.abs(finger.clientX - start.current.x);
    // If the first movement is upwards or sideways, it is a scroll or the swipe of a card.
    if (pulled === 0 && down <= aside) start.current = undefined;
    else setPulled(Math.max(0, Math.min(down / 2, indicatorHeight)));
  }

  function giveUp(): void {
    start.current = undefined;
    setPulled(0);
  }

  async function release(): Promise<void> {
    // Although this resets the state, `pulled` below is still the value of this render, so the
    // check sees the height at release.
    giveUp();
    if (pulled < indicatorHeight) return;
    setIsRefreshing(true);
    try {
      await onRefresh?.();
    } finally {
      // Also runs if `onRefresh` fails; otherwise the spinner would stay and `begin` would refuse
      // new pulls.
      setIsRefreshing(false);
    }
  }

  return (
    <div onTouchStart={begin} onTouchMove={pull} onTouchEnd={release} onTouchCancel={giveUp}>
      <Indicator role="status" style={{ height: isRefreshing ? indicatorHeight : pulled }}>
        {isRefreshing && (
          <Spinner
            extraSmall
            role="img"
            aria-hidden={false}
            aria-label={formatMessage(appCommonMessages.loadingDotDotDot)}
          />
        )}
        {pulled > 0 && <Spinner extraSmall />}
      </Indicator>
      {children}
    </div>
  );
}

/** Adds the gesture "pull to refresh" in the native app. Browsers have it built in. */
export const PullToRefresh = ({ onRefresh, children }: Props) =>
  nativeBridge.isNative && onRefresh ? (
    <PullArea onRefresh={onRefresh}>{children}</PullArea>
  ) : (
    children
  );

import { styled, type Theme } from '@mui/material/styles';
import type { CustomContentProps } from 'notistack';
import {
  type FocusEvent,
  type ReactNode,
  type Ref,
  useEffect,
  useLayoutEffect,
  useRef,
} from 'react';
import { edgeInForcedColours } from '@/ui';
import { newId } from '@/vocabulary';
import { useLiveDispatch } from './LiveProvider';

type Variant = CustomContentProps['variant'];

const colourOf = ({ palette }: Theme, variant: Variant) => {
  switch (variant) {
    case 'error':
    case 'warning':
      return palette[variant].main;
    case 'success':
      return palette.complete.main;
    default:
      return palette.gray.dark;
  }
};

export const MessageBox = styled('div')<{ 'data-variant': Variant }>(
  ({ theme, 'data-variant': variant }) => {
    const colour = colourOf(theme, variant);
    return {
      ...theme.typography.body2,
      fontFamily: theme.typography.fontFamily,
      display: 'flex',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'center',
      gap: theme.spacing(0.5, 2),
      boxSizing: 'border-box',
      width: '100%',
      padding: theme.spacing(1.5, 2),
      borderRadius: theme.shape.borderRadius,
      ...edgeInForcedColours,
      boxShadow: theme.shadows[6],
      backgroundColor: colour,
      color: theme.palette.getContrastText(colour),
    };
  },
);

/** Buttons that close a message. A click returns the focus to the previous element. */
export function MessageActions({ children }: { children: ReactNode }) {
  const origin = useRef<HTMLElement>(null);

  function noteOrigin({ currentTarget, relatedTarget }: FocusEvent): void {
    if (relatedTarget instanceof HTMLElement && !currentTarget.contains(relatedTarget)) {
      origin.current = relatedTarget;
    }
  }

  return (
    // biome-ignore lint/a11y: the div only handles events that bubble up from its buttons.
    <div onFocus={noteOrigin} onClick={() => origin.current?.focus({ preventScroll: true })}>
      {children}
    </div>
  );
}

/** CSS variable with the place in the window where the open screen's header ends. */
export const headerEnd = '--header-end';

/**
 * Measures where the header ends while a message is shown. Above the header are alerts, which scroll
 * away. If they fill half of the window, the message covers the header, so that it can be read.
 */
function followHeader(): () => void {
  const measure = () => {
    const ends = [...document.querySelectorAll('header')]
      .map((header) => header.getBoundingClientRect().bottom)
      .filter((end) => end < window.innerHeight / 2);
    document.documentElement.style.setProperty(headerEnd, `${Math.max(0, ...ends)}px`);
  };
  measure();
  document.addEventListener('scroll', measure, true);
  return () => document.removeEventListener('scroll', measure, true);
}

type Props = CustomContentProps & { ref?: Ref<HTMLDivElement> };

/**
 * Screen readers read a plain message from the live region. A message with buttons has the role
 * `alert` instead, so that users of screen readers also find the buttons.
 */
export function SnackbarMessage({ id, message, action, variant, style, className, ref }: Props) {
  const announce = useLiveDispatch();
  useLayoutEffect(followHeader, []);
  useEffect(() => {
    if (!action) announce(message, newId());
  }, [action, message, announce]);

  return (
    <MessageBox
      ref={ref}
      role={action ? 'alert' : undefined}
      data-variant={variant}
      style={style}
      className={className}
    >
      <div>{message}</div>
      {action && (
        <MessageActions>{typeof action === 'function' ? action(id) : action}</MessageActions>
      )}
    </MessageBox>
  );
}

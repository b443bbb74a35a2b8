/*
 * Renders an icon button that leaves the current screen. A click first logs and then dispatches
 * one action: `replace` when `to` is set, `leaveScreen` otherwise. A handler from the caller takes
 * the place of both steps.
 */
import IconButton, { type IconButtonProps } from '@mui/material/IconButton';
import type { MouseEvent } from 'react';
import { useIntl } from 'react-intl';
import { safeAppPath } from '@/core/safety';
import { leaveScreen, replace, useAppDispatch } from '@/core/store';
import * as glyphs from '../icons/glyphs';
import { InheritColourIcon } from '../icons/InheritColourIcon';
import { appCommonMessages } from '../messages/appCommonMessages';

type Props = Omit<IconButtonProps, 'onClick'> & {
  to?: string;
  /** Replaces the default handler, which calls `logEvent` and leaves the screen. */
  onClick?: (event: MouseEvent) => void;
  /**
   * Gets `to` as the caller passed it, before `safeAppPath` has changed it.
   */
  logEvent?: (to: string | undefined) => void;
  timesIcon?: boolean;
  ariaLabel?: string;
};

/** The back button of title bars. With `to` it replaces the current history entry. */
export function BackButton({ to, onClick, logEvent, timesIcon, ariaLabel, ...button }: Props) {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();

  // `to` passes through `safeAppPath` so that it can't lead out of the app: "//evil.example"
  // becomes "/". An empty `to` counts as not set.
  const leave = () => {
    logEvent?.(to);
    dispatch(to ? replace(safeAppPath(to)) : leaveScreen());
  };

  return (
    <IconButton
      edge="start"
      color="inherit"
      aria-label={ariaLabel ?? formatMessage(appCommonMessages.backButton)}
      onClick={onClick ?? leave}
      {...button}
    >
      <InheritColourIcon
        icon={timesIcon ? glyphs.times : glyphs.arrowLeft}
        style={{ fontSize: '0.75em' }}
      />
    </IconButton>
  );
}

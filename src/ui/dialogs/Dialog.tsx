/*
 * Extends MUI's dialog with a full-screen mode that depends on the width of the window. A media
 * query made from the breakpoint decides on that mode, and the content learns through context
 * whether to centre itself.
 */
import MuiDialog, { type DialogProps } from '@mui/material/Dialog';
import { type Breakpoint, styled, type Theme } from '@mui/material/styles';
import useMediaQuery from '@mui/material/useMediaQuery';
import type { Ref } from 'react';
import { transientProps } from '../theme/transientProps';
import { CentresContentContext } from './centresContent';

const Root = styled(
  MuiDialog,
  transientProps,
)<{ $overflows?: boolean }>(({ $overflows }) => ({
  '& .MuiDialog-paper': $overflows && { overflow: 'visible' },
}));

type Props = DialogProps & {
  /** The dialog fills windows of this width and narrower ones. */
  responsiveFullScreen?: Breakpoint;
  /** Lets menus and pickers extend beyond the edges of the dialog. */
  dangerouslyOverflowContent?: boolean;
  dontCenterInFullScreen?: boolean;
  disableTransition?: boolean;
  onEntered?: (dialog: HTMLElement, isAppearing: boolean) => void;
  onExited?: (dialog: HTMLElement) => void;
  ref?: Ref<HTMLDivElement>;
};

/**
 * Builds the media query. With MUI's default breakpoints, "sm" gives every width below "md", which
 * is 900px. The largest breakpoint has no next one and matches all windows, and no breakpoint
 * matches none.
 */
const upTo =
  (breakpoint?: Breakpoint) =>
  ({ breakpoints: { keys, down } }: Theme) => {
    if (!breakpoint) return 'not all';
    const next = keys[keys.indexOf(breakpoint) + 1];
    return next ? down(next) : 'all';
  };

export function Dialog(props: Props) {
  const { responsiveFullScreen, dangerouslyOverflowContent, dontCenterInFullScreen, ...rest } =
    props;
  const { disableTransition, onEntered, onExited, 'aria-label': label, children, ...dialog } = rest;
  const isNarrow = useMediaQuery(upTo(responsiveFullScreen));
  // `fullScreen` counts only without `responsiveFullScreen`.
  const isFullScreen = isNarrow || Boolean(!responsiveFullScreen && dialog.fullScreen);

  // `dialog` can replace the props before it, and its `slotProps` would replace the whole object,
  // including label and callbacks. The props after it are fixed.
  return (
    <Root
      disableEnforceFocus={isNarrow}
      transitionDuration={disableTransition ? 0 : undefined}
      slotProps={{ transition: { onEntered, onExited }, paper: { 'aria-label': label } }}
      {...dialog}
      fullScreen={isFullScreen}
      $overflows={dangerouslyOverflowContent}
    >
      <CentresContentContext value={isFullScreen && !dontCenterInFullScreen}>
        {children}
      </CentresContentContext>
    </Root>
  );
}

import { ClassNames } from '@emotion/react';
import { SnackbarProvider } from 'notistack';
import type { ReactNode } from 'react';
import { selectRouterPath, useAppSelector } from '@/core/store';
import { BOTTOM_TAB_ROUTES } from '@/shell/frame';
import { SnackbarMessage } from './SnackbarMessage';

const contents = {
  default: SnackbarMessage,
  info: SnackbarMessage,
  success: SnackbarMessage,
  warning: SnackbarMessage,
  error: SnackbarMessage,
};

const headerHeight = 48;
const tabBarHeight = 70;

/** Shows short messages, at most three at once, clear of the header and of the tab bar. */
export function SnackbarHost({ children }: { children: ReactNode }) {
  const hasTabBar = BOTTOM_TAB_ROUTES.includes(useAppSelector(selectRouterPath));

  return (
    <ClassNames>
      {({ css }) => (
        <SnackbarProvider
          maxSnack={3}
          Components={contents}
          classes={{
            // On paper, a message would cover the text of every sheet.
            containerRoot: css({ '@media print': { '&&': { display: 'none' } } }),
            containerAnchorOriginTopCenter: css({
              '&&': {
                top: `calc(env(safe-area-inset-top) + ${headerHeight}px)`,
                width: '80%',
                textAlign: 'center',
              },
              // On a small phone, notistack's minimum width of a snackbar exceeds this container's
              // width.
              '& .notistack-Snackbar': { minWidth: 0 },
            }),
            containerAnchorOriginBottomCenter: css({
              '&&': { marginBottom: hasTabBar ? tabBarHeight : 0 },
            }),
          }}
        >
          {children}
        </SnackbarProvider>
      )}
    </ClassNames>
  );
}

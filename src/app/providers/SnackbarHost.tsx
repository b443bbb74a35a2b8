import { ClassNames } from '@emotion/react';
import { SnackbarProvider } from 'notistack';
import type { ReactNode } from 'react';
import { belowContent } from '@/shell/frame';
import { belowHeader } from '@/ui';
import { headerEnd, SnackbarMessage } from './SnackbarMessage';

const contents = {
  default: SnackbarMessage,
  info: SnackbarMessage,
  success: SnackbarMessage,
  warning: SnackbarMessage,
  error: SnackbarMessage,
};

/** The space that notistack leaves around each message. */
const margin = '6px';

/** Shows short messages, at most three at once, clear of the header and of the tab bar. */
export function SnackbarHost({ children }: { children: ReactNode }) {
  return (
    <ClassNames>
      {({ css }) => (
        <SnackbarProvider
          maxSnack={3}
          Components={contents}
          classes={{
            containerRoot: css({
              '&&': { marginBottom: belowContent },
              // On paper, a message would cover the text of every sheet.
              '@media print': { '&&': { display: 'none' } },
            }),
            containerAnchorOriginTopCenter: css({
              '&&': {
                top: `calc(max(env(safe-area-inset-top) + ${belowHeader}, var(${headerEnd}, 0px)) - ${margin})`,
                width: '80%',
                textAlign: 'center',
              },
              // On a small phone, notistack's minimum width of a snackbar exceeds this container's
              // width.
              '& .notistack-Snackbar': { minWidth: 0 },
            }),
          }}
        >
          {children}
        </SnackbarProvider>
      )}
    </ClassNames>
  );
}

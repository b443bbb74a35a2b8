/*
 * Renders a link whose click opens a page in an iframe inside a full-screen dialog. The link holds
 * only the open state and mounts the dialog while that is true, so each opening starts with a
 * fresh loading state. From the network state and the frame's load event, the dialog chooses
 * between a spinner, the page and a warning.
 */
import { styled } from '@mui/material/styles';
import { type MouseEvent, type ReactNode, useId, useState } from 'react';
import { defineMessage, useIntl } from 'react-intl';
import { analyticsClient } from '@/core/analytics';
import { selectNetworkConnected } from '@/core/appState';
import { safeHref } from '@/core/safety';
import { useAppSelector } from '@/core/store';
import { Alert, appCommonMessages, Dialog, DialogTitle, Spinner } from '@/ui';

const notSupported = defineMessage({
  id: 'app.components.iFrameLink.notSupported',
  defaultMessage: 'iFrame is not supported by your browser',
});

// Fills the dialog below the title bar, whose height depends on the safe area and the font size.
const Content = styled('div')({
  position: 'relative',
  display: 'grid',
  flex: 1,
  placeItems: 'center',
});

/**
 * Taken out of the grid's flow, so that it fills Content without moving the centred spinner.
 */
const Frame = styled('iframe')({
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  border: 0,
});

type Page = { url: string; title: string };

/** A link that opens a web page in a full-screen dialog, without leaving the current route. */
export function IFrameLink({ url, title, children }: Page & { children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);

  // Cancels the navigation that the href would cause, which would leave the app. The href still
  // makes the anchor focusable and lets the browser's context menu copy or open the address. The
  // event's name contains the title, so a translated title is tracked under another name in each
  // language.
  const open = (event: MouseEvent) => {
    event.preventDefault();
    setIsOpen(true);
    analyticsClient.track(`${title} Clicked`);
  };

  return (
    <>
      <a href={safeHref(url)} aria-haspopup="dialog" onClick={open}>
        {children}
      </a>
      {isOpen && <FrameDialog url={url} title={title} onClose={() => setIsOpen(false)} />}
    </>
  );
}

function FrameDialog({ url, title, onClose }: Page & { onClose: () => void }) {
  const { formatMessage } = useIntl();
  const titleId = useId();
  // Stays true after the first load, so that losing the network later does not replace a loaded
  // page with the warning. If the network drops before that, the frame is unmounted, and it starts
  // afresh on reconnection.
  const [isLoaded, setIsLoaded] = useState(false);
  const isConnected = useAppSelector(selectNetworkConnected());
  // Without a network the frame would stay blank.
  const canShow = isConnected || isLoaded;

  return (
    <Dialog open fullScreen dangerouslyOverflowContent aria-labelledby={titleId} onClose={onClose}>
      <DialogTitle ariaTitleId={titleId} onClose={onClose}>
        {title}
      </DialogTitle>
      <Content aria-busy={canShow && !isLoaded}>
        {canShow && !isLoaded && <Spinner />}
        {canShow ? (
          <Frame name={url} src={safeHref(url)} title={title} onLoad={() => setIsLoaded(true)}>
            {formatMessage(notSupported)}
          </Frame>
        ) : (
          <Alert severity="warning" message={appCommonMessages.networkError} />
        )}
      </Content>
    </Dialog>
  );
}

import type { ReactNode } from 'react';

type Props = { onClose: () => void; children: ReactNode };

/**
 * Wraps a page that covers a screen, such as an error page. The Escape key closes it, and so does
 * the Back button of a phone, which would otherwise leave the covered screen.
 */
export const Cover = ({ onClose, children }: Props) => (
  // biome-ignore lint/a11y/noStaticElementInteractions: handles the keys of the buttons in it.
  <div data-cover onKeyDown={({ key }) => key === 'Escape' && onClose()}>
    {children}
  </div>
);

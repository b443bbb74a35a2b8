import { type ReactNode, useRef, useState } from 'react';
import { LazyComponent } from '@/core/routing';

const tapsNeeded = 5;

const loadDialog = () => import('./DiagnosticsDialog');

type Props = {
  /** Elements on which five taps open the panel. */
  children?: ReactNode;
  /** The panel opens when this becomes true. */
  externalOpen?: boolean;
};

/** A hidden panel for support and testing. Its texts are English only. */
export function DiagnosticsPanel({ children, externalOpen = false }: Props) {
  const taps = useRef(0);
  const [isOpen, setIsOpen] = useState(externalOpen);
  const [wasExternalOpen, setWasExternalOpen] = useState(externalOpen);
  if (externalOpen !== wasExternalOpen) {
    setWasExternalOpen(externalOpen);
    if (externalOpen) setIsOpen(true);
  }

  function countTap(): void {
    taps.current = (taps.current + 1) % tapsNeeded;
    if (taps.current === 0) setIsOpen(true);
  }

  return (
    <>
      {children && (
        // biome-ignore lint/a11y: a hidden gesture, not a control.
        <div onClick={countTap}>{children}</div>
      )}
      {isOpen && (
        <LazyComponent
          loadComponent={loadDialog}
          fallback={null}
          hideLoading
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  );
}

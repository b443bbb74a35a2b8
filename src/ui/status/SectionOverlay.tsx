import { type ReactNode, useEffect, useState } from 'react';
import { SectionErrorPanel } from './SectionErrorPanel';
import { SectionLoadingPanel } from './SectionLoadingPanel';
import type { ReportedError } from './sectionError';

const patience = 30_000;

export type SectionOverlayProps = {
  loading?: unknown;
  /** Shown instead of the loading panel, even while `loading` is set. */
  error?: ReportedError;
  /** Covers the nearest positioned element instead of the window. */
  local?: boolean;
  onDismiss?: () => void;
  children?: ReactNode;
};

type Props = SectionOverlayProps & { isSuperUserRole?: boolean };

const isForbidden = (error: ReportedError) =>
  Boolean(error) && typeof error === 'object' && error?.status === 403;

export function SectionOverlay(props: Props) {
  const { loading, error, local, onDismiss, isSuperUserRole, children } = props;
  const [phase, setPhase] = useState({ loading, error });
  const [overduePhase, setOverduePhase] = useState<typeof phase>();
  const [dismissedPhase, setDismissedPhase] = useState(
    // Developers and support staff see the content in spite of a missing permission.
    isSuperUserRole && isForbidden(error) ? phase : undefined,
  );
  if (phase.loading !== loading || phase.error !== error) setPhase({ loading, error });

  useEffect(() => {
    if (!phase.loading) return;
    const timer = setTimeout(() => setOverduePhase(phase), patience);
    return () => clearTimeout(timer);
  }, [phase]);

  const dismiss = () => {
    onDismiss?.();
    setDismissedPhase(phase);
  };

  if (phase === dismissedPhase || !(loading || error)) return children;
  return error ? (
    <SectionErrorPanel error={error} local={local} onDismiss={dismiss} />
  ) : (
    <SectionLoadingPanel isOverdue={phase === overduePhase} local={local} onDismiss={dismiss} />
  );
}

import { useState } from 'react';
import { DiagnosticsPanel } from '@/shell/diagnostics';
import type { LoaderProps } from '@/ui';
import { ErrorToastLoader } from './ErrorToastLoader';

/** The app-wide loader. Ten taps on it open the diagnostics, in case the app keeps loading. */
export function DiagnosticsTapLoader(props: LoaderProps) {
  const [taps, setTaps] = useState(0);
  return (
    <>
      <DiagnosticsPanel externalOpen={taps === 10} />
      <ErrorToastLoader {...props} onClick={() => setTaps(taps + 1)} />
    </>
  );
}

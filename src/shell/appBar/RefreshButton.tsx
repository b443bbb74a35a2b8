/*
 * Calls the given handler and spins the icon for a fixed time as feedback. The handler returns
 * nothing to wait for, so the end of the spinning does not mean that the refresh has finished.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { glyphs, IconButton } from '@/ui';
import { appBarMessages } from './appBarMessages';

const spinInMs = 2000;

export function RefreshButton({ onRefresh }: { onRefresh: () => void }) {
  const { formatMessage } = useIntl();
  const [isSpinning, setIsSpinning] = useState(false);

  function refresh(): void {
    onRefresh();
    setIsSpinning(true);
    setTimeout(() => setIsSpinning(false), spinInMs);
  }

  return (
    <IconButton.Primary aria-label={formatMessage(appBarMessages.refresh)} onClick={refresh}>
      <IconButton.PrimaryIcon icon={glyphs.arrowsRotate} spin={isSpinning} />
    </IconButton.Primary>
  );
}

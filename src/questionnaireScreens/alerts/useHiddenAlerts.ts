import { useState } from 'react';
import { appLogger } from '@/vocabulary';

/** Key in `localStorage`. The value is the ids of the hidden alerts, joined by commas. */
const storageKey = 'hidden-alerts';

function readHiddenIds(): string[] {
  try {
    return localStorage.getItem(storageKey)?.split(',').filter(Boolean) ?? [];
  } catch (error) {
    appLogger.error(error);
    return [];
  }
}

/** The ids of the alerts that were hidden on this device. */
export function useHiddenAlerts() {
  const [hiddenIds, setHiddenIds] = useState(readHiddenIds);

  const hide = (id: string) => {
    // Another tab may have hidden alerts meanwhile.
    const ids = [...new Set([...readHiddenIds(), ...hiddenIds, id])];
    setHiddenIds(ids);
    try {
      localStorage.setItem(storageKey, ids.join(','));
    } catch (error) {
      appLogger.error(error);
    }
  };
  return { hiddenIds, hide };
}

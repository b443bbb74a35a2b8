import createCache, { type EmotionCache } from '@emotion/cache';
import { useEffect, useState } from 'react';
import { appLogger } from '@/vocabulary';

const styles = createCache({ key: 'kit' });

/** Few people read from right to left here, so what mirrors the styles loads with their language. */
export function useStyleCache(direction: 'ltr' | 'rtl'): EmotionCache {
  const [mirrored, setMirrored] = useState<EmotionCache>();
  const isNeeded = direction === 'rtl';

  useEffect(() => {
    if (!isNeeded) return;
    import('./mirroredStyles').then(
      ({ mirroredStyles }) => setMirrored(mirroredStyles),
      (error) => appLogger.warn(error, 'The styles could not be mirrored'),
    );
  }, [isNeeded]);

  return isNeeded && mirrored ? mirrored : styles;
}

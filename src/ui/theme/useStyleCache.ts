import createCache, { type EmotionCache } from '@emotion/cache';
import { useEffect, useState } from 'react';
import { appLogger } from '@/vocabulary';

const styles = createCache({ key: 'kit' });

/**
 * Returns the style cache for a text direction. The mirrored styles are loaded only when needed,
 * since few users have a right-to-left language.
 */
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

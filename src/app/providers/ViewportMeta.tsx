/*
 * Rewrites the viewport meta tag once on mount, before the browser paints, and adds the scale and
 * fit limits only in the native app.
 */
import { useLayoutEffect } from 'react';
import { nativeBridge } from '@/core/native';

const content = 'width=device-width, initial-scale=1';

export function ViewportMeta() {
  useLayoutEffect(() => {
    document
      .querySelector('meta[name="viewport"]')
      ?.setAttribute(
        'content',
        nativeBridge.isNative ? `${content}, maximum-scale=1, viewport-fit=cover` : content,
      );
  }, []);
  return null;
}

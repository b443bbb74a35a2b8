/*
 * Loads the image of a diagram question in a form that can be drawn and exported again. The state
 * starts empty and then holds either the loaded picture or the failure, which is also logged.
 */
import { useEffect, useState } from 'react';
import { scrubAddress } from '@/core/safety';
import { safeImageSource } from '@/ui';
import { appLogger } from '@/vocabulary';

/**
 * Adds a changing parameter to bypass the browser's cache. A cached copy may lack the CORS headers,
 * without which the canvas cannot be exported.
 */
export function uncachedUrl(source: string): string {
  if (/^data:/i.test(source)) return source;
  // The page address as base lets relative sources work too, as `URL` throws on them without one.
  const url = new URL(source, window.location.href);
  url.searchParams.set('_v', String(Date.now()));
  return url.href;
}

export function useDiagramPicture(image: string | undefined) {
  const [state, setState] = useState<{ picture?: HTMLImageElement; hasFailed?: boolean }>({});

  useEffect(() => {
    const fail = (reason: string) => {
      appLogger.error(reason);
      setState({ hasFailed: true });
    };
    const source = safeImageSource(image);
    if (!source) return fail('No image url provided to diagram question');

    const picture = new Image();
    // Has to be set before `src`, which starts the request.
    picture.crossOrigin = 'anonymous';
    picture.onload = () => setState({ picture });
    picture.onerror = () =>
      fail(
        `Failed to load image for diagram question. Make sure image host is sending CORS headers. Image url - ${scrubAddress(source)}`,
      );
    picture.src = uncachedUrl(source);
    // Detaches the handlers, so an image that arrives after a change of address or an unmount
    // cannot overwrite the state.
    return () => {
      picture.onload = null;
      picture.onerror = null;
    };
  }, [image]);

  return state;
}

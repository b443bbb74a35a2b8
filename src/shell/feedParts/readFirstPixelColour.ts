import { mergeQuery } from '@/core/query';
import { appLogger } from '@/vocabulary';

// This parameter avoids the banner's cached response, which may lack CORS headers.
const cacheMark = { _cm: '20200421' };

function readableAddress(address: string): string {
  const [, place = '', query = '', fragment = ''] =
    /^([^?#]*)(\?[^#]*)?(#.*)?$/s.exec(address) ?? [];
  return `${place}?${mergeQuery(cacheMark, query)}${fragment}`;
}

function firstPixelColour(picture: HTMLImageElement): string {
  const context = document.createElement('canvas').getContext('2d');
  if (!context) throw new Error('This browser has no canvas.');
  context.drawImage(picture, 0, 0);
  return `rgba(${context.getImageData(0, 0, 1, 1).data.join(', ')})`;
}

type Options = {
  /** Colour to report if the browser forbids reading the pixels of another origin's image. */
  fallback: string;
  onColour: (colour: string) => void;
};

/** Returns the image element that is loading, so that a caller can remove its `onload` handler. */
export function readFirstPixelColour(
  address: string,
  { fallback, onColour }: Options,
): HTMLImageElement {
  const picture = new Image();
  // Images of the app's own origin and embedded images need no CORS.
  const isOwn = /^(?:\/|data:|blob:)/.test(address);
  if (!isOwn) picture.crossOrigin = 'anonymous';
  picture.onload = () => {
    try {
      onColour(firstPixelColour(picture));
    } catch (error) {
      appLogger.warn(error, `Failed to fetch first pixel colour from image: ${picture.src}`);
      onColour(fallback);
    }
  };
  picture.src = isOwn ? address : readableAddress(address);
  return picture;
}

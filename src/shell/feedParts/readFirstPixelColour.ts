import { mergeQuery } from '@/core/query';
import { appLogger } from '@/vocabulary';

// The banner itself may lie in the browser's cache without the right to be read across origins.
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
  /** For a picture that another site refuses to hand out. */
  fallback: string;
  onColour: (colour: string) => void;
};

/** Gives the picture that is being loaded, so that a caller can stop waiting for it. */
export function readFirstPixelColour(
  address: string,
  { fallback, onColour }: Options,
): HTMLImageElement {
  const picture = new Image();
  // Pictures of the app itself, embedded ones included, can always be read.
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

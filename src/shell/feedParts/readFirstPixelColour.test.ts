/*
 * Checks which URL and CORS mode the image gets for each kind of address, and what is reported
 * when its pixels can't be read. No image has to load: the first test inspects the element right
 * after the call, and the second fires `load` by hand.
 */
import { expect, test, vi } from 'vitest';
import { appLogger } from '@/vocabulary';
import { readFirstPixelColour } from './readFirstPixelColour';

test.each([
  ['/banner.png?v=1', '/banner.png?v=1', null],
  ['blob:https://a.example/7', 'blob:https://a.example/7', null],
  ['https://a.example/b.png?v=1#x', 'https://a.example/b.png?_cm=20200421&v=1#x', 'anonymous'],
])('readFirstPixelColour loads the image %j from %j', (address, source, crossOrigin) => {
  const picture = readFirstPixelColour(address, { fallback: 'grey', onColour: () => {} });
  // The attribute holds the text as assigned, whereas the `src` property would resolve a relative
  // address against the page's URL.
  expect(picture.getAttribute('src')).toBe(source);
  expect(picture.crossOrigin).toBe(crossOrigin);
});

test('readFirstPixelColour reports the fallback when the canvas cannot be read', () => {
  const warn = vi.spyOn(appLogger, 'warn').mockImplementation(() => {});
  vi.spyOn(HTMLCanvasElement.prototype, 'getContext').mockReturnValue({
    drawImage: () => {},
    getImageData() {
      throw new Error('tainted');
    },
  } as never);
  const onColour = vi.fn();
  const picture = readFirstPixelColour('/banner.png', { fallback: 'grey', onColour });
  picture.dispatchEvent(new Event('load'));
  expect(onColour).toHaveBeenCalledExactlyOnceWith('grey');
  expect(warn).toHaveBeenCalledOnce();
});

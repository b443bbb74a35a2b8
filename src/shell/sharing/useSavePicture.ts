import { readDataUrl } from '@/core/browser';
import { useSaveFile } from './useSaveFile';

type Options = {
  fileName: string;
  /** Scale factor from CSS pixels to pixels of the image. */
  scale?: number;
  /** Called when the image is rendered, before it is saved. */
  onRendered?: () => void;
};

/** Returns a function that saves a screenshot of an element as a PNG. Rejects if that fails. */
export function useSavePicture() {
  const saveFile = useSaveFile();
  return async (elementId: string, { fileName, scale = 1, onRendered }: Options): Promise<void> => {
    const element = document.getElementById(elementId);
    if (!element) throw new Error(`Nothing to draw: ${elementId}`);
    // Imported on demand, because few users save an image.
    const { domToBlob } = await import('modern-screenshot');
    const blob = await domToBlob(element, { scale, style: { opacity: '1' } });
    onRendered?.();
    await saveFile(await readDataUrl(blob), blob, fileName, 'image/png');
  };
}

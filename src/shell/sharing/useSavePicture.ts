import { readDataUrl } from '@/core/browser';
import { useSaveFile } from './useSaveFile';

type Options = {
  fileName: string;
  /** Pixels of the picture for each one on the screen. */
  scale?: number;
  /** Called once the picture exists, before it is saved. */
  onRendered?: () => void;
};

/** Saves the element with that id, as it looks, as a PNG. Rejects when it can't be drawn. */
export function useSavePicture() {
  const saveFile = useSaveFile();
  return async (elementId: string, { fileName, scale = 1, onRendered }: Options): Promise<void> => {
    const element = document.getElementById(elementId);
    if (!element) throw new Error(`Nothing to draw: ${elementId}`);
    // Few people ever need it.
    const { domToBlob } = await import('modern-screenshot');
    const blob = await domToBlob(element, { scale, style: { opacity: '1' } });
    onRendered?.();
    await saveFile(await readDataUrl(blob), blob, fileName, 'image/png');
  };
}

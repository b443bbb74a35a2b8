import { nativeBridge } from '@/core/native';
import { appLogger } from '@/vocabulary';

/** `data` is the same content as `blob`, as a data URL. */
type SaveFile = (data: string, blob: Blob, fileName: string, mimeType: string) => Promise<void>;

/** Saves a generated file: the browser downloads it, and the native app opens it. */
export const useSaveFile = (): SaveFile => (nativeBridge.isNative ? showOnDevice : download);

const showOnDevice: SaveFile = async (data, _blob, fileName, contentType) => {
  const files = nativeBridge.getPlugin('Filesystem');
  const directory = nativeBridge.getPluginEnum('FilesystemDirectory').Cache;
  const file = { path: fileName, directory };
  try {
    await files.writeFile({ ...file, data });
  } catch (error) {
    appLogger.error(error, 'Error writing file to device');
    return;
  }
  try {
    const { uri } = await files.getUri(file);
    await nativeBridge.getPlugin('FileOpener').open({ filePath: uri, contentType });
  } catch (error) {
    appLogger.error(error, 'Error opening file');
  }
};

const download: SaveFile = async (_data, blob, fileName) => {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(blob);
  link.download = fileName;
  link.click();
  // The browser reads the URL only after `click` has returned.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
};

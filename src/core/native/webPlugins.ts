import { newId } from '@/vocabulary';
import type { DevicePosition, DeviceRecord, NativePlugins } from './nativePlugins';

const uuidKey = 'deviceUuid';
const freshUuid = newId();

function readUuid(): string {
  try {
    const uuid = localStorage.getItem(uuidKey) ?? freshUuid;
    localStorage.setItem(uuidKey, uuid);
    return uuid;
  } catch {
    // When the browser blocks local storage, the device's `uuid` changes with each page load.
    return freshUuid;
  }
}

export function webDeviceRecord(): DeviceRecord {
  return { uuid: readUuid(), platform: 'web', isVirtual: false, model: navigator.userAgent };
}

/** The plugins that work in a browser too, by means of its own APIs. */
export const webPlugins: Partial<NativePlugins> = {
  Clipboard: {
    write: async ({ url, string = url ?? '' }) => navigator.clipboard.writeText(string),
  },
  Device: { getInfo: async () => webDeviceRecord() },
  Geolocation: {
    getCurrentPosition: () =>
      new Promise<DevicePosition>((resolve, reject) =>
        navigator.geolocation.getCurrentPosition(resolve, reject),
      ),
  },
  Network: {
    getStatus: async () => ({ connected: navigator.onLine }),
    async addListener(_event, listener) {
      const tell = () => listener({ connected: navigator.onLine });
      addEventListener('online', tell);
      addEventListener('offline', tell);
      return {
        async remove() {
          removeEventListener('online', tell);
          removeEventListener('offline', tell);
        },
      };
    },
  },
};

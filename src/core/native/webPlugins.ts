import { newId } from '../../fhir/plans/newId';
import type { DevicePosition, DeviceRecord, NativePlugins } from './nativePlugins';

const uuidKey = 'deviceUuid';

function readUuid(): string {
  try {
    const uuid = localStorage.getItem(uuidKey) ?? newId();
    localStorage.setItem(uuidKey, uuid);
    return uuid;
  } catch {
    // Storage can be closed to us; then the id lasts as long as the page.
    return newId();
  }
}

export function webDeviceRecord(): DeviceRecord {
  return { uuid: readUuid(), platform: 'web', isVirtual: false, model: navigator.userAgent };
}

/** What a browser offers of the device's services. */
export const webPlugins: Partial<NativePlugins> = {
  Clipboard: { write: ({ url }) => navigator.clipboard.writeText(url) },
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
      const listening = new AbortController();
      for (const event of ['online', 'offline']) {
        addEventListener(event, () => listener({ connected: navigator.onLine }), {
          signal: listening.signal,
        });
      }
      return { remove: async () => listening.abort() };
    },
  },
};

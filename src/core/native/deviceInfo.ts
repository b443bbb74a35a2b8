import { nativeBridge } from './nativeBridge';
import type { DeviceRecord } from './nativePlugins';
import { webDeviceRecord } from './webPlugins';

const Device = nativeBridge.getPlugin('Device');

async function load(): Promise<void> {
  deviceInfo.info = await Device.getInfo();
}

export const deviceInfo = {
  Device,
  /** Never undefined: holds the browser's record until the native shell has returned its own. */
  info: { ...webDeviceRecord(), platform: nativeBridge.platform } as DeviceRecord,
  /** Resolves when `info` is complete. Rejects if the native shell fails to return its record. */
  deviceInfoPromise: Promise.resolve().then(load),
};

import { nativeBridge } from './nativeBridge';
import type { DeviceRecord } from './nativePlugins';
import { webDeviceRecord } from './webPlugins';

const Device = nativeBridge.getPlugin('Device');

async function load(): Promise<void> {
  deviceInfo.info = await Device.getInfo();
}

export const deviceInfo = {
  Device,
  /** A record from the first moment on, so that nobody has to wait for it or to ask whether it is there. */
  info: { ...webDeviceRecord(), platform: nativeBridge.platform } as DeviceRecord,
  /** Settles once the device has told about itself, or has failed to. */
  deviceInfoPromise: Promise.resolve().then(load),
};

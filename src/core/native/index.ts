export { deviceInfo } from './deviceInfo';
export { nativeBridge } from './nativeBridge';
export type { DeviceRecord } from './nativePlugins';

export { deviceInfo } from './deviceInfo';
export { nativeBridge } from './nativeBridge';
export type {
  DevicePosition,
  DeviceRecord,
  ListenerHandle,
  LocalNotification,
  NativePluginName,
  NativePlugins,
  PushNotification,
} from './nativePlugins';

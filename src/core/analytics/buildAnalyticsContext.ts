import { newId } from '@/vocabulary';
import { deviceInfo, nativeBridge } from '../native';
import { guessTimeZone } from '../settings';
import { readAnalyticsEnvironment } from './analyticsEnvironment';

/**
 * Returns the context of analytics events about notifications. These events occur outside React,
 * where `AnalyticsProvider` cannot add a context.
 */
export async function buildAnalyticsContext() {
  const device = await deviceInfo.Device.getInfo();
  const { appName, appVersion, environment, brand } = readAnalyticsEnvironment();
  return {
    sessionId: newId(),
    identifier: device.uuid,
    deviceId: device.uuid,
    device: { ...device, isNative: nativeBridge.isNative },
    application: { name: appName, version: device.appVersion ?? appVersion, environment, brand },
    demographics: { timezone: guessTimeZone() },
  };
}

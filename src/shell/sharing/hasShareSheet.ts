import { nativeBridge } from '@/core/native';

/** Whether the device can open a share sheet. Without one, sharing copies the link. */
export const hasShareSheet = () => nativeBridge.isNative || Boolean(navigator.share);

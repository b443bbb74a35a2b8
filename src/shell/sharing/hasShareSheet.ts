import { nativeBridge } from '@/core/native';

/** Without a share sheet, sharing copies a link. */
export const hasShareSheet = () => nativeBridge.isNative || Boolean(navigator.share);

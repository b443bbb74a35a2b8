import { path, post, remove } from './describeRequest';

export const deviceApi = {
  registerDevice: (device: object) => post('v1/device', device),
  unregisterDevice: (deviceId: string, userId: string) =>
    remove(path`v1/device/${deviceId}/byUser/${userId}`),
};

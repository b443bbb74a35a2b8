/*
 * Describes the requests that check and execute tokens or obtain one for downloads. The posts
 * carry the token in the body, the GETs for a given token in the path.
 */
import type { RequestDescription } from '../requests';
import { get, path, post } from './describeRequest';

export const tokenApi = {
  getRegistrationStatus: (token: string) => post('v2/token/registrationStatus', { token }),
  executeToken: (token: string) => post('v1/token/execute', { token }),
  fetchLatestEmail: (token: string) => get(path`v1/token/${token}/fetchLatestEmail`),
  verifyToken: (token: string) => get(path`v1/token/verify/${token}`),
  getDownloadToken: (): RequestDescription => ({
    ...get('v1/token/downloadToken'),
    noRedirectToLogin: true,
  }),
};

/*
 * Describes the profile request; the caller decides whether it carries `noRedirectToLogin`.
 */
import type { RequestDescription } from '../requests';
import { get } from './describeRequest';

export const profileApi = {
  getInfo: (noRedirectToLogin: boolean): RequestDescription => ({
    ...get('v1/profile/info'),
    noRedirectToLogin,
  }),
};

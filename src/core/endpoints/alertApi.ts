import { serviceUrl } from '../requests';
import { get, path } from './describeRequest';

export const alertApi = {
  getByRoles: (roles: readonly string[]) =>
    get(serviceUrl('cloudApi', path`v1/alert/roles?${{ roles }}`)),
};

import { get, path, post } from './describeRequest';

export const authApi = {
  verifyEmail: (email?: string, token?: string, redirect?: string, endpoint = 'webapp') =>
    get(path`v1/auth0/verifyUserEmail?${{ email, token, redirect, endpoint }}`),
  verifyUser: (id: string) => get(path`v1/auth0/verifyUser/${id}`),
  syncAttributes: (accessToken: string) => post('v1/auth0/syncAttributes', { accessToken }),
};

import { tokenApi } from '../endpoints';
import { apiRequest } from '../requests';

export const DOWNLOAD_TOKEN_KEY = 'app/Token/download';
export const DOWNLOAD_TOKEN_API_PREFIX = `${DOWNLOAD_TOKEN_KEY}/api`;
export const UPDATE_DOWNLOAD_TOKEN = `${DOWNLOAD_TOKEN_KEY}/UPDATE_DOWNLOAD_TOKEN`;
export const FETCH_DOWNLOAD_TOKEN_WHEN_AUTHENTICATED = `${DOWNLOAD_TOKEN_KEY}/FETCH_DOWNLOAD_TOKEN_WHEN_AUTHENTICATED`;

/** Fetches a new token if the stored one is stale. */
export function updateDownloadToken() {
  return { type: UPDATE_DOWNLOAD_TOKEN } as const;
}

export function fetchDownloadTokenWhenAuthenticated() {
  return { type: FETCH_DOWNLOAD_TOKEN_WHEN_AUTHENTICATED } as const;
}

export class DownloadTokenApi {
  readonly name: string;

  constructor(name: string) {
    this.name = name;
  }

  getDownloadToken() {
    return apiRequest(`${this.name}/getDownloadToken`, tokenApi.getDownloadToken());
  }
}

export const downloadTokenApi = new DownloadTokenApi(`${DOWNLOAD_TOKEN_API_PREFIX}/token`);

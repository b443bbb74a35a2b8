import { runtimeConfig } from '../settings';

const { API_ENDPOINT = '', CLOUD_API_ENDPOINT, FEED_ENDPOINT } = runtimeConfig.settings;

export const API_BASE_URL = `${API_ENDPOINT}/api/`;

const ownOrigins = [API_BASE_URL, CLOUD_API_ENDPOINT, FEED_ENDPOINT]
  .filter((base) => base !== undefined)
  .map(originOf);

function originOf(address: string): string {
  return new URL(address, window.location.href).origin;
}

/** An address with a scheme or a leading "//" stays as it is; the slashes of others are kept. */
export function resolveEndpoint(endpoint: string): string {
  return /^([a-z]+:)?\/\//i.test(endpoint) ? endpoint : API_BASE_URL + endpoint;
}

/** Only our own services may see the user's token. */
export function mayReceiveToken(url: string): boolean {
  return ownOrigins.includes(originOf(url));
}

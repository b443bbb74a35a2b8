import { runtimeConfig } from '../settings';

export type Service = 'apiPilot' | 'cloudApi' | 'feed';

/** Returns the URL of a path such as "v1/user/my" at one of our services. Does not encode it. */
export function serviceUrl(service: Service, path = ''): string {
  const { API_ENDPOINT = '', CLOUD_API_ENDPOINT = '', FEED_ENDPOINT = '' } = runtimeConfig.settings;
  const bases = {
    apiPilot: `${API_ENDPOINT}/api/`,
    cloudApi: `${CLOUD_API_ENDPOINT}/api/`,
    feed: `${FEED_ENDPOINT}/`,
  };
  return bases[service] + path;
}

import { type Service, serviceUrl } from './serviceUrl';

const services: readonly Service[] = ['apiPilot', 'cloudApi', 'feed'];

function originOf(url: string): string {
  return new URL(url, window.location.href).origin;
}

/** Prepends the URL of the API to a relative endpoint. Returns an absolute URL unchanged. */
export function resolveEndpoint(endpoint: string): string {
  return /^([a-z]+:)?\/\//i.test(endpoint) ? endpoint : serviceUrl('apiPilot', endpoint);
}

/** Whether the URL is at one of our own services. Only these may receive the user's token. */
export function mayReceiveToken(url: string): boolean {
  return services.some((service) => originOf(serviceUrl(service)) === originOf(url));
}

import { type Service, serviceUrl } from './serviceUrl';

const services: readonly Service[] = ['apiPilot', 'cloudApi', 'feed'];

function originOf(url: string): string {
  return new URL(url, window.location.href).origin;
}

/** A URL with a scheme or a leading "//" stays as it is; the slashes of others are kept. */
export function resolveEndpoint(endpoint: string): string {
  return /^([a-z]+:)?\/\//i.test(endpoint) ? endpoint : serviceUrl('apiPilot', endpoint);
}

/** Only our own services may see the user's token. */
export function mayReceiveToken(url: string): boolean {
  return services.some((service) => originOf(serviceUrl(service)) === originOf(url));
}

import { appLogger, hideSecrets } from '@/vocabulary';

type Method = 'page' | 'identify' | 'user' | 'reset' | 'track';
type PageLibrary = Partial<Record<Method, (...given: unknown[]) => unknown>>;

declare global {
  var analytics: PageLibrary | undefined;
}

const forward =
  (method: Method) =>
  (...given: unknown[]): unknown => {
    try {
      return globalThis.analytics?.[method]?.(...given);
    } catch (error) {
      appLogger.warn(error, 'Caught error in analytics');
      return undefined;
    }
  };

const isPlainRecord = (value: unknown) =>
  Object.prototype.toString.call(value) === '[object Object]';

const isUrl = (value: unknown): value is string =>
  typeof value === 'string' && /^([/?#]|[\w.+-]+:)/.test(value);

/** Hides tokens in URLs. Strings that are not URLs stay as they are. */
const withRedactedUrls = (properties: object) =>
  Object.fromEntries(
    Object.entries(properties).map(([name, value]) => [
      name,
      isUrl(value) ? hideSecrets(value) : value,
    ]),
  );

const withScreenSize =
  (method: Method) =>
  (name?: unknown, properties?: unknown, ...others: unknown[]): unknown => {
    if (properties !== undefined && !isPlainRecord(properties)) {
      return forward(method)(name, properties, ...others);
    }
    const sizes = {
      screenHeight: window.screen.height,
      screenWidth: window.screen.width,
      viewportHeight: window.innerHeight,
      viewportWidth: window.innerWidth,
    };
    return forward(method)(name, { ...withRedactedUrls(properties ?? {}), ...sizes }, ...others);
  };

/**
 * Calls the analytics library that the page may have loaded as `window.analytics`. If the library
 * is missing, the calls do nothing. If it throws an error, the error is only logged.
 */
export const analyticsClient = {
  page: withScreenSize('page'),
  track: withScreenSize('track'),
  identify: forward('identify'),
  user: forward('user'),
  reset: forward('reset'),
};

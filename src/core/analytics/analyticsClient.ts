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

/** Other strings are left unchanged: they may be text that a user typed. */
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

/** The analytics library of the page. Without one, and whatever goes wrong in it, the app goes on. */
export const analyticsClient = {
  page: withScreenSize('page'),
  track: withScreenSize('track'),
  identify: forward('identify'),
  user: forward('user'),
  reset: forward('reset'),
};

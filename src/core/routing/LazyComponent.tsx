import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { appLogger } from '@/vocabulary';
import { reloadForMissingCode } from './reloadForMissingCode';

type LoadComponent<Props> = () => Promise<{ default: ComponentType<Props> }>;

type LazyProps<Props> = Props & {
  /** Must be the same function on every render: it is the key under which the result is cached. */
  loadComponent: LoadComponent<Props>;
  hideLoading?: boolean;
  /** Rendered if the code cannot be loaded. Without a fallback, the page reloads instead. */
  fallback?: ReactNode;
  children?: ReactNode;
};

const loadedComponents = new WeakMap<object, unknown>();

/** The element that `LazyComponent` renders while the code is loading. */
export const LoadingIndicatorContext = createContext<ReactNode>(null);

/**
 * Loads a component's code when the component is first rendered. If the device is offline, the code
 * is requested again when the network returns.
 */
export function LazyComponent<Props extends object>(lazyProps: LazyProps<Props>) {
  const { loadComponent, hideLoading = false, fallback, ...props } = lazyProps;
  const indicator = useContext(LoadingIndicatorContext);
  const [isMissing, setIsMissing] = useState(false);
  const showFallback = () => setIsMissing(true);
  const Component = useLoadedComponent(
    loadComponent,
    fallback === undefined ? undefined : showFallback,
  );
  if (Component) return <Component {...(props as unknown as Props)} />;
  if (isMissing) return fallback;
  return hideLoading ? null : indicator;
}

/**
 * Returns the component once its code has loaded. If loading fails, the page reloads, or the error
 * is thrown if the page has just reloaded. Where a reload would lose answers, pass `onMissing`,
 * which is then called instead. A button that tries again without a reload would not help, because
 * Chromium fetches a failed module again only after a reload.
 *
 * This does not use Suspense: once React shows a Suspense fallback, it delays the content, even if
 * the code arrives 20 ms later.
 */
export function useLoadedComponent<Props>(
  loadComponent: LoadComponent<Props>,
  onMissing?: () => void,
): ComponentType<Props> | undefined {
  const [failure, setFailure] = useState<{ error: unknown }>();
  const [, setLoaded] = useState<LoadComponent<Props>>();
  const Component = loadedComponents.get(loadComponent) as ComponentType<Props> | undefined;

  const fail = useEffectEvent((error: unknown) => {
    if (onMissing) {
      appLogger.warn(error, 'The code of a part of the page could not be loaded');
      onMissing();
    } else if (navigator.onLine && !reloadForMissingCode()) {
      setFailure({ error });
    }
  });

  useEffect(() => {
    if (Component) return undefined;
    let isShown = true;

    async function load(): Promise<void> {
      try {
        const module = await loadComponent();
        loadedComponents.set(loadComponent, module.default);
        setLoaded(() => loadComponent);
      } catch (error) {
        if (!isShown) return;
        if (!navigator.onLine) window.addEventListener('online', load, { once: true });
        fail(error);
      }
    }

    void load();
    return () => {
      isShown = false;
      window.removeEventListener('online', load);
    };
  }, [Component, loadComponent]);

  if (failure) throw failure.error;
  return Component;
}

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
  /** The same function at each rendering. */
  loadComponent: LoadComponent<Props>;
  hideLoading?: boolean;
  /** Shows in place of code that cannot be loaded. Without it the page reloads. */
  fallback?: ReactNode;
  children?: ReactNode;
};

const loadedComponents = new WeakMap<object, unknown>();

/** What shows while code is on its way. */
export const LoadingIndicatorContext = createContext<ReactNode>(null);

/** Loads a component's code when it is first shown; without a network, as soon as there is one. */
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
 * Returns the component once its code has loaded. When that fails the page reloads, or the error is
 * thrown if it just did. Where a reload would lose answers, `onMissing` is called instead. A button to
 * try again could not help there: Chromium fetches a failed module again only after a reload.
 *
 * Does without Suspense, which would hold back a screen that is ready 20 ms after its loader.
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

import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useState,
} from 'react';
import { reloadForMissingCode } from './reloadForMissingCode';

type LoadComponent<Props> = () => Promise<{ default: ComponentType<Props> }>;

type LazyProps<Props> = Props & {
  /** The same function at each rendering. */
  loadComponent: LoadComponent<Props>;
  hideLoading?: boolean;
  children?: ReactNode;
};

const loadedComponents = new WeakMap<object, unknown>();

/** What shows while code is on its way. */
export const LoadingIndicatorContext = createContext<ReactNode>(null);

/** Loads a component's code when it is first shown; without a network, as soon as there is one. */
export function LazyComponent<Props extends object>(lazyProps: LazyProps<Props>) {
  const { loadComponent, hideLoading = false, ...props } = lazyProps;
  const indicator = useContext(LoadingIndicatorContext);
  const Component = useLoadedComponent(loadComponent);
  if (Component) return <Component {...(props as unknown as Props)} />;
  return hideLoading ? null : indicator;
}

// Without Suspense, which would hold back a screen that is ready 20 ms after its loader.
export function useLoadedComponent<Props>(loadComponent: LoadComponent<Props>) {
  const [failure, setFailure] = useState<{ error: unknown }>();
  const [, setLoaded] = useState<LoadComponent<Props>>();
  const Component = loadedComponents.get(loadComponent) as ComponentType<Props> | undefined;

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
        else if (!reloadForMissingCode()) setFailure({ error });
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

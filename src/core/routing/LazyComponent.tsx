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

/** Loads a component's code when it is first shown. */
export function LazyComponent<Props extends object>(lazyProps: LazyProps<Props>) {
  const { loadComponent, hideLoading = false, ...props } = lazyProps;
  const Component = useLoadedComponent(loadComponent);
  if (Component) return <Component {...(props as unknown as Props)} />;
  return hideLoading ? null : <LateLoadingIndicator />;
}

// Without Suspense, which would hold back a screen that is ready 20 ms after its loader.
function useLoadedComponent<Props>(loadComponent: LoadComponent<Props>) {
  const [failure, setFailure] = useState<{ error: unknown }>();
  const [, setLoaded] = useState<LoadComponent<Props>>();
  const Component = loadedComponents.get(loadComponent) as ComponentType<Props> | undefined;

  useEffect(() => {
    if (Component) return;
    loadComponent().then(
      (module) => {
        loadedComponents.set(loadComponent, module.default);
        setLoaded(() => loadComponent);
      },
      (error) => {
        if (!reloadForMissingCode()) setFailure({ error });
      },
    );
  }, [Component, loadComponent]);

  if (failure) throw failure.error;
  return Component;
}

/** Code that is there at once shows without a flicker. */
function LateLoadingIndicator() {
  const indicator = useContext(LoadingIndicatorContext);
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), 150);
    return () => clearTimeout(timer);
  }, []);

  return isLate && indicator;
}

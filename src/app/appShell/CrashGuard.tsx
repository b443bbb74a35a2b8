import { Component, type ReactNode } from 'react';
import { refetchRenderedQueries } from '@/core/query';
import { push, selectRouterPath, useAppDispatch, useAppSelector } from '@/core/store';
import { appLogger } from '@/vocabulary';
import { GENERIC_APP_ERROR } from '../errors/appErrors';
import { ErrorPage } from '../providers/ErrorPage';

/** Shows the error page in place of a screen that throws while rendering. */
export class CrashGuard extends Component<{ children: ReactNode }, { hasError: boolean }> {
  override state = { hasError: false };
  #hasRefetched = false;

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override async componentDidCatch(error: unknown) {
    appLogger.error(error, 'The application crashed while rendering');
    if (this.#hasRefetched) return;
    // Faulty content in the query cache would crash the screen at every visit, so fetch it anew.
    this.#hasRefetched = true;
    if (await refetchRenderedQueries()) this.#retry();
  }

  #retry = () => this.setState({ hasError: false });

  override render() {
    return this.state.hasError ? <CrashPage onLeft={this.#retry} /> : this.props.children;
  }
}

/**
 * The error page for a crashed screen. Dismissing the error page opens the home screen, or reloads
 * the app if the home screen itself has crashed.
 */
function CrashPage({ onLeft }: { onLeft: () => void }) {
  const dispatch = useAppDispatch();
  const isHome = useAppSelector(selectRouterPath) === '/home';
  const dismiss = () => {
    if (isHome) return window.location.reload();
    dispatch(push('/home'));
    onLeft();
  };
  return <ErrorPage error={GENERIC_APP_ERROR} onDismiss={dismiss} />;
}

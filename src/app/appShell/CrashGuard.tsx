import { Component, type ReactNode } from 'react';
import { LoadingStatus } from '@/ui';
import { appLogger } from '@/vocabulary';
import { GENERIC_APP_ERROR } from '../errors/appErrors';

/** Shows the error page in place of a screen that fails while it is drawn. */
export class CrashGuard extends Component<{ children: ReactNode }, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(error: unknown) {
    appLogger.error(error, 'The application crashed while rendering');
  }

  override render() {
    return this.state.hasError ? <LoadingStatus error={GENERIC_APP_ERROR} /> : this.props.children;
  }
}

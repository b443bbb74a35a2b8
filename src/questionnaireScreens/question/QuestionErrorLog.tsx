import { Component, type ReactNode } from 'react';
import { appLogger } from '@/vocabulary';

type Props = { linkId: string; children: ReactNode };

/**
 * Logs the link id of a question that fails to render and rethrows the error to the error boundary
 * of the screen.
 */
export class QuestionErrorLog extends Component<Props, { error?: unknown }> {
  static getDerivedStateFromError(error: unknown) {
    return { error };
  }

  override state: { error?: unknown } = {};

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    appLogger.error(error, `Question ${this.props.linkId} failed to render`);
    throw error;
  }
}

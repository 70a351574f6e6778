import { Component, type ErrorInfo, type ReactNode } from 'react';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { ErrorBoundaryFallback } from '../pending';

const logErrorBoundaryError = (error: Error, { componentStack }: ErrorInfo) =>
  LoggerManager.error(ErrorTypesEnum.APP_ERROR, 'Rendering failed', error, componentStack);

/** Shows the error screen in place of an app that fails to render, until the user tries again. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { error?: Error }> {
  override state: { error?: Error } = {};

  static getDerivedStateFromError = (error: Error) => ({ error });

  override componentDidCatch(error: Error, info: ErrorInfo) {
    logErrorBoundaryError(error, info);
  }

  private reset = () => this.setState({ error: undefined });

  override render() {
    return this.state.error ? <ErrorBoundaryFallback onRetry={this.reset} /> : this.props.children;
  }
}

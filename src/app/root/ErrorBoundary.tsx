import { Component, type ErrorInfo, type ReactNode } from 'react';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { ErrorBoundaryFallback } from './ErrorBoundaryFallback';

const logErrorBoundaryError = (error: unknown, { componentStack }: ErrorInfo) =>
  LoggerManager.error(ErrorTypesEnum.APP_ERROR, 'Rendering failed', error, componentStack);

/** Shows the error screen in place of an app that fails to render, until the user tries again. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown, info: ErrorInfo) {
    logErrorBoundaryError(error, info);
  }

  private reset = () => {
    this.setState({ hasFailed: false });
  };

  override render() {
    return this.state.hasFailed ? (
      <ErrorBoundaryFallback onRetry={this.reset} />
    ) : (
      this.props.children
    );
  }
}

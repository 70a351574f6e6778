import { Component, type ErrorInfo, type ReactNode } from 'react';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { ErrorBoundaryFallback } from './ErrorBoundaryFallback';

const logErrorBoundaryError = (error: unknown, { componentStack }: ErrorInfo) =>
  LoggerManager.error(ErrorTypesEnum.APP_ERROR, 'Rendering failed', error, componentStack);

/** Of what draws nothing, milliseconds after it has failed. */
const NEXT_TRY = 30_000;

interface ErrorBoundaryProps {
  /** The children draw nothing. When they fail, nobody sees it, and they soon begin anew. */
  isUnseen?: boolean;
  children: ReactNode;
}

/** Shows the error screen in place of an app that fails to render, until the user tries again. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown, info: ErrorInfo) {
    logErrorBoundaryError(error, info);
    if (this.props.isUnseen) setTimeout(this.reset, NEXT_TRY);
  }

  private reset = () => {
    this.setState({ hasFailed: false });
  };

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.isUnseen ? null : <ErrorBoundaryFallback onRetry={this.reset} />;
  }
}

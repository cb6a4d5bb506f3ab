/*
 * Catches errors thrown while its children render, reports them and shows a fallback until it is
 * reset. The error in state is the switch between children and fallback.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';

import { consoleLog } from '@core/utils';

import { DefaultErrorFallback } from './DefaultErrorFallback';

export interface ErrorFallbackProps {
  error: Error;
  resetErrorBoundary: () => void;
}

export interface ErrorBoundaryProps {
  children?: ReactNode;
  logger?: { error: (message: string, extra?: Record<string, unknown>) => void };
  name?: string;
  onError?: (error: Error, info: ErrorInfo) => void;
  /** True when the caller has seen to the reset itself. */
  onReset?: () => boolean | void | Promise<boolean | void>;
  renderFallback?: (props: ErrorFallbackProps) => ReactNode;
}

export class ErrorBoundaryClass extends Component<ErrorBoundaryProps, { error?: Error }> {
  override state: { error?: Error } = {};

  static getDerivedStateFromError(error: unknown) {
    // Anything can be thrown, so a string such as "no" becomes an Error with that message.
    return { error: error instanceof Error ? error : new Error(String(error)) };
  }

  override componentDidCatch(error: Error, info: ErrorInfo) {
    const { logger, name, onError } = this.props;
    logger?.error(error.message, { boundaryName: name, componentStack: info.componentStack, error });
    // The logger is told in either case; the console is only for callers without onError.
    if (onError) onError(error, info);
    else consoleLog.error(error, info);
  }

  reset = () => this.setState({ error: undefined });

  resetErrorBoundary = async () => {
    // Only an exact true keeps the fallback up. No onReset, or one returning nothing or false,
    // leads to a reset.
    if ((await this.props.onReset?.()) !== true) this.reset();
  };

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    const fallbackProps = { error, resetErrorBoundary: () => void this.resetErrorBoundary() };
    // A fallback of null or undefined also brings up the default one.
    return this.props.renderFallback?.(fallbackProps) ?? <DefaultErrorFallback {...fallbackProps} />;
  }
}

import { Component, type ErrorInfo, type ReactNode } from 'react';

import type { BoundaryProps } from '../host/theme';
import { retryReaders } from './mountedReaders';
import { releaseFailures } from './resourceStore';

export interface ErrorFallbackProps {
  error: unknown;
  /** Draws the children again; the calls that failed are made anew. */
  reset: () => void;
}

export interface ErrorBoundaryProps extends BoundaryProps {
  renderFallback: (props: ErrorFallbackProps) => ReactNode;
}

interface State {
  caught?: { error: unknown };
}

export class ErrorBoundary extends Component<ErrorBoundaryProps, State> {
  override state: State = {};

  static getDerivedStateFromError(error: unknown): State {
    return { caught: { error } };
  }

  override componentDidCatch(error: unknown, info: ErrorInfo): void {
    releaseFailures({ error });
    this.props.onError?.(error, info);
  }

  private readonly reset = (): void => {
    releaseFailures();
    retryReaders(this.state.caught?.error);
    this.props.onReset?.();
    this.setState({ caught: undefined });
  };

  override render(): ReactNode {
    const { caught } = this.state;
    return caught ? this.props.renderFallback({ error: caught.error, reset: this.reset }) : this.props.children;
  }
}

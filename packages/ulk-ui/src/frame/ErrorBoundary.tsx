import { Component, createContext } from "react";
import type { ReactNode } from "react";

/** Changes each time a page is entered, so that components that failed are rendered again. */
export const RetryContext = createContext(0);

interface ErrorBoundaryProps {
  /** Shown instead of the children after one of them has failed. */
  fallback?: ReactNode;
  /** Called once for each failure. */
  onError?: (error: unknown) => void;
  /** A new value renders the children again after a failure. */
  retryKey?: unknown;
  children?: ReactNode;
}

interface ErrorBoundaryState {
  hasFailed: boolean;
  retryKey?: unknown;
}

export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  static displayName = "ErrorBoundary";

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  static getDerivedStateFromProps({ retryKey }: ErrorBoundaryProps, state: ErrorBoundaryState) {
    return retryKey === state.retryKey ? null : { hasFailed: false, retryKey };
  }

  override state: ErrorBoundaryState = { hasFailed: false, retryKey: this.props.retryKey };

  override componentDidCatch(error: unknown) {
    this.props.onError?.(error);
  }

  override render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}

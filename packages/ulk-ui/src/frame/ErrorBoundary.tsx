import { Component, createContext } from "react";
import type { ReactNode } from "react";

/** A page gives another number each time it is entered: what failed to draw is then tried again. */
export const RetryContext = createContext(0);

interface ErrorBoundaryProps {
  /** Drawn in place of the children after one of them has failed. */
  fallback?: ReactNode;
  /** Called once for each failure. */
  onError?: (error: unknown) => void;
  /** Another value gives the children a new try: a page changes it when it is entered again. */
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

import { Component, createContext } from "react";
import type { ReactNode } from "react";

/** Changes each time a page is entered, so that components that failed are rendered again. */
export const RetryContext = createContext(0);

interface ErrorBoundaryProps {
  /** Shown instead of the children after one of them has failed. */
  fallback?: ReactNode | ((error: unknown, renderAgain: () => void) => ReactNode);
  /** The one kind of error that isn't left to the boundary above. By default none is. */
  only?: new (...args: never[]) => Error;
  /** Called once for each failure. */
  onError?: (error: unknown) => void;
  /** A new value renders the children again after a failure. */
  retryKey?: unknown;
  children?: ReactNode;
}

interface ErrorBoundaryState {
  hasFailed: boolean;
  error?: unknown;
  retryKey?: unknown;
}

export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  static displayName = "ErrorBoundary";

  static getDerivedStateFromError(error: unknown) {
    return { hasFailed: true, error };
  }

  static getDerivedStateFromProps({ retryKey }: ErrorBoundaryProps, state: ErrorBoundaryState) {
    return retryKey === state.retryKey ? null : { hasFailed: false, retryKey };
  }

  override state: ErrorBoundaryState = { hasFailed: false, retryKey: this.props.retryKey };

  private readonly renderAgain = () => this.setState({ hasFailed: false });

  override componentDidCatch(error: unknown) {
    this.props.onError?.(error);
  }

  override render() {
    const { fallback, only, children } = this.props;
    const { hasFailed, error } = this.state;
    if (!hasFailed) return children;
    if (only && !(error instanceof only)) throw error;
    return typeof fallback === "function" ? fallback(error, this.renderAgain) : fallback;
  }
}

import { use } from "react";
import type { ReactNode } from "react";
import { logger } from "ulk-domain/logger";
import { ErrorBoundary, RetryContext } from "./ErrorBoundary.tsx";

interface OptionalPartProps {
  /** What matters more than the part, and can be drawn without it. */
  fallback?: ReactNode;
  children?: ReactNode;
}

const logFailure = (error: unknown) => logger.error("A part of the page can't be shown.", error);

/** Around what a guest can do without: if it fails, only the log says so. */
export const OptionalPart = ({ fallback, children }: OptionalPartProps) => (
  <ErrorBoundary fallback={fallback} onError={logFailure} retryKey={use(RetryContext)}>
    {children}
  </ErrorBoundary>
);
OptionalPart.displayName = "OptionalPart";

import { use } from "react";
import type { ReactNode } from "react";
import { reloadPage } from "ulk-domain/member/session";
import { ErrorBoundary, RetryContext } from "../../frame/ErrorBoundary.tsx";
import { lostCode } from "../../frame/lazyComponent.tsx";
import { LoadFailure } from "./LoadFailure.tsx";

/** Browsers request a lost file again only for a new page, which needs a network. */
const retry = () => navigator.onLine && void reloadPage();

/** Stands in place of what needs the lost code. */
export const LostCodeMessage = () => <LoadFailure isRetrying={false} onRetry={retry} />;
LostCodeMessage.displayName = "LostCodeMessage";

interface LostCodeBoundaryProps {
  fallback?: ReactNode;
  children?: ReactNode;
}

/** Keeps lost code from taking down more than its own part of the app. Other errors pass. */
export const LostCodeBoundary = ({
  fallback = <LostCodeMessage />,
  children,
}: LostCodeBoundaryProps) => (
  <ErrorBoundary only={lostCode} fallback={fallback} retryKey={use(RetryContext)}>
    {children}
  </ErrorBoundary>
);
LostCodeBoundary.displayName = "LostCodeBoundary";

import { Fragment, use } from "react";
import type { ComponentType, ReactNode } from "react";
import { retry } from "ulk-domain/http";
import { reloadPage } from "ulk-domain/member/session";
import { ErrorBoundary, RetryContext } from "../../frame/ErrorBoundary.tsx";
import { loadingTimeLimit } from "../../frame/hooks/loadingTimeLimit.ts";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import { LostCodeError } from "../../frame/lazyComponent.tsx";
import { LoadFailure } from "./LoadFailure.tsx";

/** In milliseconds. */
const retryTimeout = 5000;

interface LostCodeMessageProps {
  error: LostCodeError;
  onLoaded: () => void;
}

/** Stands in place of what needs the lost code. */
export const LostCodeMessage = ({ error, onLoaded }: LostCodeMessageProps) => {
  const [isRetrying, loadAgain] = useRunning(async () => {
    try {
      await retry(error.loadAgain, retryTimeout, loadingTimeLimit);
      onLoaded();
    } catch {
      // A new release has other files, and older browsers request a lost one again only for a new page. That costs
      // the guest their booking, so not while only the network is bad.
      const page = await fetch(location.href, { cache: "no-store" });
      if (page.ok) await reloadPage();
    }
  });
  return <LoadFailure isRetrying={isRetrying} onRetry={loadAgain} />;
};
LostCodeMessage.displayName = "LostCodeMessage";

interface LostCodeBoundaryProps {
  /** Drawn around the message. */
  frame?: ComponentType<{ children: ReactNode }>;
  children?: ReactNode;
}

/** Keeps lost code from taking down more than its own part of the app. Other errors pass. */
export const LostCodeBoundary = ({ frame: Frame = Fragment, children }: LostCodeBoundaryProps) => (
  <ErrorBoundary
    only={LostCodeError}
    fallback={(error, renderAgain) => (
      <Frame>
        <LostCodeMessage error={error as LostCodeError} onLoaded={renderAgain} />
      </Frame>
    )}
    retryKey={use(RetryContext)}
  >
    {children}
  </ErrorBoundary>
);
LostCodeBoundary.displayName = "LostCodeBoundary";

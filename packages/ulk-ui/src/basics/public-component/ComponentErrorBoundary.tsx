/*
 * Catches errors of its children and tells two kinds apart. A LostCodeError gets a message that
 * can render the children again once the code is loaded, and no notification from here. Another
 * error gets a message with the app's own title, and a notification.
 */
import { use } from "react";
import type { ReactNode } from "react";
import { NotificationType, showErrorNotification } from "ulk-domain/notifications";
import { ErrorBoundary, RetryContext } from "../../frame/ErrorBoundary.tsx";
import { LostCodeError } from "../../frame/lazyComponent.tsx";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { LostCodeMessage } from "../loaded/LostCodeBoundary.tsx";
import { Message } from "../message/Message.tsx";
import { notificationId } from "../notification/notificationId.ts";

/**
 * Without the component's name, so that failures of different components share one id.
 */
const failureId = notificationId("ErrorBoundary", NotificationType.Error, "unexpected-error");

/** Shows a short message instead of a component that fails, so that the rest of the page works. */
export const ComponentErrorBoundary = ({ children }: { children?: ReactNode }) => {
  const { assets, displayText } = useUlkContext();
  const { componentErrorTitle } = displayText;
  const report = (error: unknown) => {
    // The list shows equal notifications once, however many components fail.
    if (!(error instanceof LostCodeError))
      showErrorNotification({ id: failureId, messages: [componentErrorTitle] }, error);
  };
  // The retry key comes from the nearest RetryContext, so the page around decides when a failed
  // component gets another try.
  return (
    <ErrorBoundary
      fallback={(error, renderAgain) =>
        error instanceof LostCodeError ? (
          <LostCodeMessage error={error} onLoaded={renderAgain} />
        ) : (
          <Message isError iconName={assets.componentErrorIconName} title={componentErrorTitle} />
        )
      }
      onError={report}
      retryKey={use(RetryContext)}
    >
      {children}
    </ErrorBoundary>
  );
};

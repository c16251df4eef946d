import { use } from "react";
import type { ReactNode } from "react";
import { NotificationType, showErrorNotification } from "ulk-domain/notifications";
import { ErrorBoundary, RetryContext } from "../../frame/ErrorBoundary.tsx";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { Message } from "../message/Message.tsx";
import { notificationId } from "../notification/notificationId.ts";

const failureId = notificationId("ErrorBoundary", NotificationType.Error, "unexpected-error");

/** Shows a short message instead of a component that fails, so that the rest of the page works. */
export const ComponentErrorBoundary = ({ children }: { children?: ReactNode }) => {
  const { assets, displayText } = useUlkContext();
  const { componentErrorTitle } = displayText;
  const notify = (error: unknown) =>
    // The list shows equal notifications once, however many components fail.
    showErrorNotification({ id: failureId, messages: [componentErrorTitle] }, error);
  return (
    <ErrorBoundary
      fallback={
        <Message isError iconName={assets.componentErrorIconName} title={componentErrorTitle} />
      }
      onError={notify}
      retryKey={use(RetryContext)}
    >
      {children}
    </ErrorBoundary>
  );
};

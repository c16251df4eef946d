import type { ReactNode } from "react";
import { NotificationType, showErrorNotification } from "ulk-domain/notifications";
import { Message } from "../basics/message/Message.tsx";
import { notificationId } from "../basics/notification/notificationId.ts";
import { ErrorBoundary } from "./ErrorBoundary.tsx";
import { RetryContext } from "./RetryContext.ts";
import { useUlkContext } from "./useUlkContext.ts";
import { use } from "react";

const failureId = notificationId("ErrorBoundary", NotificationType.Error, "unexpected-error");

/** What fails inside becomes a short message in its place, and the rest of the page goes on. */
export const ComponentErrorBoundary = ({ children }: { children?: ReactNode }) => {
  const { assets, displayText } = useUlkContext();
  const { componentErrorTitle } = displayText;
  const notify = (error: unknown) =>
    // The list shows equal notifications once, however many components fail.
    showErrorNotification({ id: failureId, messages: [componentErrorTitle] }, error);
  return (
    <ErrorBoundary
      fallback={<Message iconName={assets.componentErrorIconName} title={componentErrorTitle} />}
      onError={notify}
      retryKey={use(RetryContext)}
    >
      {children}
    </ErrorBoundary>
  );
};

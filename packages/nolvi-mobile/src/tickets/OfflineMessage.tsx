import { useAppDisplayText } from "nolvi-mobile-core/settings";
import { FullPageErrorMessage } from "../frame/FullPageErrorMessage.tsx";
import { OfflineOrdersButton } from "./OfflineOrdersButton.tsx";

/** In place of a page that can't be loaded. The guest can still open their tickets. */
export const OfflineMessage = ({ onRetry }: { onRetry: () => void }) => {
  const { error, label } = useAppDisplayText().common;
  return (
    <FullPageErrorMessage
      title={error.title}
      description={error.message}
      buttonProps={{ label: label.retry, onClick: onRetry }}
    >
      <OfflineOrdersButton />
    </FullPageErrorMessage>
  );
};
OfflineMessage.displayName = "OfflineMessage";

import { useAppDisplayText, useSharedLanguageText } from "nolvi-mobile-core/settings";
import { Button } from "ulk-ui/basics";
import { FullPageErrorMessage } from "../frame/FullPageErrorMessage.tsx";
import { useNavigateToOfflineOrders } from "../navigation/destinations.ts";

/** In place of a page that can't be loaded. The guest can still open their tickets. */
export const OfflineMessage = ({ onRetry }: { onRetry: () => void }) => {
  const { error, label } = useAppDisplayText().common;
  const { offlineMessage } = useSharedLanguageText().pages;
  const navigateToOfflineOrders = useNavigateToOfflineOrders();
  return (
    <FullPageErrorMessage
      title={error.title}
      description={error.message}
      buttonProps={{ label: label.retry, onClick: onRetry }}
    >
      <Button
        color="Secondary"
        iconName="ticket"
        label={offlineMessage.viewOfflineOrdersButtonLabel}
        onClick={() => navigateToOfflineOrders()}
      />
    </FullPageErrorMessage>
  );
};
OfflineMessage.displayName = "OfflineMessage";

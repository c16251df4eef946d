import { useSharedLanguageText } from "nolvi-mobile-core/settings";
import { Button } from "ulk-ui/basics";
import { useNavigateToOfflineOrders } from "../navigation/destinations.ts";

/** Leads to the tickets on the phone, from where the guest gets no further. */
export const OfflineOrdersButton = () => {
  const { offlineMessage } = useSharedLanguageText().pages;
  const navigateToOfflineOrders = useNavigateToOfflineOrders();
  return (
    <Button
      color="Secondary"
      iconName="ticket"
      label={offlineMessage.viewOfflineOrdersButtonLabel}
      onClick={() => navigateToOfflineOrders()}
    />
  );
};
OfflineOrdersButton.displayName = "OfflineOrdersButton";

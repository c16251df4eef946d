/*
 * Shows the countdown of the current order, or nothing if there is none. Texts and the extension
 * time come from the transaction settings, and the order is read while rendering, inside an
 * observer.
 */
import { observer } from "mobx-react-lite";
import {
  useTransactionConfiguration,
  useTransactionLanguageText,
} from "nolvi-mobile-core/settings";
import { hasOrder } from "ulk-domain/order/lifecycle";
import { WexelOrderExpiryCountdownComponent } from "ulk-ui/order/expiry-countdown";
import { useNavigateHome } from "../../navigation/destinations.ts";

/** The time left for the order, at the top of each page from the seats to the payment. */
export const MobileOrderExpiryCountdown = observer(() => {
  const { orderExpiryCountdown } = useTransactionLanguageText().transaction.omnichannel;
  const { orderExpiryExtensionTime } = useTransactionConfiguration();
  const navigateHome = useNavigateHome();
  // Stays below the hooks, which React needs to run in the same order on each render.
  if (!hasOrder()) return null;
  // Accepting the expiry and cancelling at the warning before it both lead home.
  return (
    <WexelOrderExpiryCountdownComponent
      displayText={orderExpiryCountdown}
      config={{ orderExpiryExtensionTime }}
      events={{
        onExpiredModalAcceptButtonClicked: navigateHome,
        onExpiringSoonModalCancelButtonClicked: navigateHome,
      }}
    />
  );
});
MobileOrderExpiryCountdown.displayName = "OrderExpiryCountdown";

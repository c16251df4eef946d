import { completionOperations } from "./completion.ts";
import { giftCardOperations } from "./giftCards.ts";
import { memberBalanceOperations } from "./memberBalance.ts";
import { otherGuestControls } from "./otherGuests.ts";
import { addCardOperations } from "./pages/addCard.ts";
import { providerOperations } from "./pages/provider.ts";
import { webShopOperations } from "./pages/shop.ts";
import { webPaymentOperations } from "./webPaymentOperations.ts";

/** Everything that pays for orders and completes them, with the pages on which guests pay. */
export const paymentOperations = {
  ...webPaymentOperations,
  ...giftCardOperations,
  ...memberBalanceOperations,
  ...completionOperations,
  ...webShopOperations,
  ...addCardOperations,
  ...providerOperations,
  ...otherGuestControls,
};

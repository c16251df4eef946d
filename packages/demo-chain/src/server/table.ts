import { browsingOperations } from "../browsing/operations.ts";
import { captchaOperations } from "../captcha/operations.ts";
import { completedOrderOperations } from "../completed-orders/operations.ts";
import { contentOperations } from "../content/operations.ts";
import { controlsOver } from "../controls/controls.ts";
import { itemOperations } from "../items/operations.ts";
import { mediaOperations } from "../media/operations.ts";
import { memberOperations } from "../members/operations.ts";
import { orderOperations } from "../orders/lifecycle.ts";
import { seatOperations } from "../orders/seats.ts";
import { subscriptionOperations } from "../orders/subscriptions.ts";
import { completionOperations } from "../payments/completion.ts";
import { giftCardOperations } from "../payments/giftCards.ts";
import { memberBalanceOperations } from "../payments/memberBalance.ts";
import { paymentOperations } from "../payments/operations.ts";
import { otherGuestControls } from "../payments/otherGuests.ts";
import { addCardOperations } from "../payments/pages/addCard.ts";
import { providerOperations } from "../payments/pages/provider.ts";
import { webShopOperations } from "../payments/pages/shop.ts";
import { redemptionOperations } from "../redemptions/operations.ts";
import { layoutOperations } from "../seats/layoutOperations.ts";
import { ticketOperations } from "../tickets/operations.ts";

const servers = {
  ...contentOperations,
  ...captchaOperations,
  ...browsingOperations,
  ...layoutOperations,
  ...itemOperations,
  ...mediaOperations,
  ...memberOperations,
  ...orderOperations,
  ...seatOperations,
  ...subscriptionOperations,
  ...ticketOperations,
  ...redemptionOperations,
  ...paymentOperations,
  ...giftCardOperations,
  ...memberBalanceOperations,
  ...completionOperations,
  ...completedOrderOperations,
  ...webShopOperations,
  ...addCardOperations,
  ...providerOperations,
  ...otherGuestControls,
};

/** Everything that the chain's servers answer. */
export const table = { ...servers, ...controlsOver(servers) };

/** The name of an operation, as the request log and the controls write it. */
export type Operation = keyof typeof table;

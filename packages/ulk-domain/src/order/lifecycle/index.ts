export {
  hasExpiresAtPassed,
  isCompletedStandardOrder,
  isStandardOrder,
  isStandardOrGiftShopOrder,
  isSubscriptionOrder,
} from "./orderKinds.ts";

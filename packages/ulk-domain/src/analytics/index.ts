export {
  trackAddItemsToCart,
  trackAddTicketsToCart,
  trackRemoveItemsFromCart,
} from "./cartEvents.ts";

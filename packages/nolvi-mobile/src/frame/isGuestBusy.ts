import { isOrdering } from "ulk-domain/order/lifecycle";
import { BrowsingRoutePath } from "../navigation/routePaths.ts";
import { isPageCovered } from "./overlays.ts";

/** Also while the app starts. On all other pages the guest orders, pays, types or shows a ticket. */
const isBrowsing = () =>
  location.pathname === "/" ||
  Object.values(BrowsingRoutePath).some((path) => location.pathname.startsWith(path));

/**
 * Whether the guest would lose something if the app started anew, such as the ticket that they show at the door.
 * Whatever only makes the app newer waits until they aren't.
 */
export const isGuestBusy = () => isOrdering() || !isBrowsing() || isPageCovered();

import { Activity, use, useEffect, useState } from "react";
import { createPortal } from "react-dom";
import type { Order } from "ulk-domain/sales-api/contract";
import { showStoredCompletedOrder } from "ulk-ui/completed-orders";
import { OptionalPart, PageVisibilityContext, whenIdle } from "ulk-ui/frame";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { findRoute } from "../context/AppRoute.ts";
import { OwnPageContext } from "../navigation/OwnPage.tsx";
import {
  CompletedOrderEntryType,
  fillRoutePath,
  GeneralRoutePath,
} from "../navigation/routePaths.ts";
import { getKnownOrders } from "./storedOrders.ts";

/** Has the browser lay out and paint a drawing for one frame, behind the pages: its fonts and styles are ready then. */
const paintBehindPages = (drawing: HTMLElement) => {
  const copy = document.createElement("div");
  copy.inert = true;
  copy.style.cssText =
    "position: fixed; top: 0; right: 0; bottom: 0; left: 0; z-index: -1; overflow: hidden";
  drawing.style.removeProperty("display");
  copy.append(drawing.cloneNode(true));
  document.body.append(copy);
  requestAnimationFrame(() => setTimeout(() => copy.remove()));
};

/** Once per start is enough, though several pages list the guest's tickets. */
let isRehearsed = false;

/**
 * Draws the page of a ticket outside of all others while the phone is idle. Without this the first one after a start
 * would take an old phone twice as long, and the one at the door is nearly always the first.
 */
export const TicketRehearsal = ({ order }: { order: Order }) => {
  const [place] = useState(() => document.createElement("div"));
  const [isReady, setIsReady] = useState(false);
  const { routes } = useAppConfigContext();
  const TicketPage = findRoute(routes, GeneralRoutePath.CompletedOrder)?.component;
  // What the guest has opened meanwhile comes first.
  const isPageVisible = use(PageVisibilityContext);
  useEffect(() => {
    const prepare = async () => {
      await TicketPage?.prepare?.();
      await whenIdle();
      // Also after each change on the phone: the ticket may open by itself, without a network.
      showStoredCompletedOrder(getKnownOrders(), order.id);
      setIsReady(true);
    };
    // Without its code there is no ticket to draw.
    prepare().catch(() => {});
  }, [order, TicketPage]);
  const params = { orderId: order.id, entryType: CompletedOrderEntryType.Browsing };
  const ownPage = {
    pathname: fillRoutePath(GeneralRoutePath.CompletedOrder, params),
    params,
    isOnTop: () => false,
  };
  const [isOver, setIsOver] = useState(isRehearsed);
  useEffect(() => {
    const observer = new MutationObserver(() => {
      observer.disconnect();
      if (place.firstElementChild instanceof HTMLElement) paintBehindPages(place.firstElementChild);
      isRehearsed = true;
      setIsOver(true);
    });
    observer.observe(place, { childList: true });
    return () => observer.disconnect();
  }, [place]);
  return (
    isReady &&
    isPageVisible &&
    !isOver &&
    TicketPage && (
      // Without effects, so without a request.
      <Activity mode="hidden">
        {createPortal(
          <OwnPageContext value={ownPage}>
            <OptionalPart>
              <TicketPage />
            </OptionalPart>
          </OwnPageContext>,
          place,
        )}
      </Activity>
    )
  );
};
TicketRehearsal.displayName = "TicketRehearsal";

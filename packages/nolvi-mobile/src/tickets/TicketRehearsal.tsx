import { Activity, use, useEffect, useState } from "react";
import { createPortal } from "react-dom";
import type { Order } from "ulk-domain/sales-api/contract";
import {
  showStoredCompletedOrder,
  WexelCompletedOrderComponent,
  WexelCompletedOrderContextComponent,
} from "ulk-ui/completed-orders";
import { PageVisibilityContext, whenIdle } from "ulk-ui/frame";
import { getKnownOrders } from "./storedOrders.ts";

/** The browser compiles what has run often: the page then opens a quarter faster than after one drawing. */
const drawings = Array.from({ length: 20 }, (_, index) => index);

/** Has the browser lay out and paint a drawing for one frame, behind the pages: its fonts and styles are ready then. */
const paintBehindPages = (drawing: HTMLElement) => {
  const copy = document.createElement("div");
  copy.inert = true;
  copy.style.cssText = "position: fixed; inset: 0; z-index: -1; overflow: hidden";
  drawing.style.removeProperty("display");
  copy.append(drawing.cloneNode(true));
  document.body.append(copy);
  requestAnimationFrame(() => setTimeout(() => copy.remove()));
};

/** Once per start is enough, though several pages list the guest's tickets. */
let isRehearsed = false;

/**
 * Draws a ticket outside the page while the phone is idle. The first one after a start takes an old phone
 * much longer than those after it, and the one at the door is nearly always the first.
 */
export const TicketRehearsal = ({ order }: { order: Order }) => {
  const [place] = useState(() => document.createElement("div"));
  const [isIdle, setIsIdle] = useState(false);
  // What the guest has opened meanwhile comes first.
  const isPageVisible = use(PageVisibilityContext);
  useEffect(() => {
    void whenIdle().then(() => {
      // Also after each change on the phone: the ticket may open by itself, without a network.
      showStoredCompletedOrder(getKnownOrders(), order.id);
      setIsIdle(true);
    });
  }, [order]);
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
    isIdle &&
    isPageVisible &&
    !isOver && (
      // Without effects, so without a request.
      <Activity mode="hidden">
        {createPortal(
          drawings.map((drawing) => (
            <WexelCompletedOrderContextComponent key={drawing} orderId={order.id}>
              <WexelCompletedOrderComponent />
            </WexelCompletedOrderContextComponent>
          )),
          place,
        )}
      </Activity>
    )
  );
};
TicketRehearsal.displayName = "TicketRehearsal";

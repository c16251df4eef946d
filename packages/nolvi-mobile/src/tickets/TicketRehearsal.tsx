import { Activity, useEffect, useState } from "react";
import { createPortal } from "react-dom";
import type { Order } from "ulk-domain/sales-api/contract";
import {
  showStoredCompletedOrder,
  WexelCompletedOrderComponent,
  WexelCompletedOrderContextComponent,
} from "ulk-ui/completed-orders";
import { whenIdle } from "ulk-ui/frame";
import { getKnownOrders } from "./storedOrders.ts";

/**
 * Draws a ticket outside the page while the phone is idle. The first one after a start takes an old phone
 * much longer than those after it, and the one at the door is nearly always the first.
 */
export const TicketRehearsal = ({ order }: { order: Order }) => {
  const [place, setPlace] = useState<HTMLElement>();
  useEffect(() => {
    void whenIdle().then(() => {
      // Also after each change on the phone: the ticket may open by itself, without a network.
      showStoredCompletedOrder(getKnownOrders(), order.id);
      setPlace((current) => current ?? document.createElement("div"));
    });
  }, [order]);
  return (
    place && (
      // Without effects, so without a request.
      <Activity mode="hidden">
        {createPortal(
          <WexelCompletedOrderContextComponent orderId={order.id}>
            <WexelCompletedOrderComponent />
          </WexelCompletedOrderContextComponent>,
          place,
        )}
      </Activity>
    )
  );
};
TicketRehearsal.displayName = "TicketRehearsal";
